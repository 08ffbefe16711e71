import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {BottomActionsContainer} from '@/modules/Inventory/components/BottomActionsContainer';

interface PageWithActionsProps {
  children: ReactNode;
  /** The buttons below the content. */
  renderActions?: ReactNode;
}

/** A page about the digital menu. */
export function PageWithActions({children, renderActions}: PageWithActionsProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});

  return (
    <View style={style.page}>
      <View style={style.content}>{children}</View>
      {renderActions && <BottomActionsContainer containerStyle={style.actions}>{renderActions}</BottomActionsContainer>}
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.white},
    content: {flex: 1},
    actions: {gap: spacing.s, paddingBottom: Math.max(spacing.m, insets.bottom)},
  });

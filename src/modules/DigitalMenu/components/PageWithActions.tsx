import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';

interface PageWithActionsProps {
  children: ReactNode;
  /** The buttons below the content. */
  renderActions?: ReactNode;
}

/** A page about the digital menu. */
export function PageWithActions({children, renderActions}: PageWithActionsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.page}>
      <View style={style.content}>{children}</View>
      {renderActions && <BottomActionsContainer>{renderActions}</BottomActionsContainer>}
    </View>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.white},
    content: {flex: 1},
  });

import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';
import {BottomActionsContainer} from './BottomActionsContainer';

interface FormPageProps {
  children: ReactNode;
  /** The buttons, which stay in view. */
  actions: ReactNode;
}

/** A page with fields above its buttons. */
export function FormPage({children, actions}: FormPageProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});

  return (
    <View style={style.page}>
      <KeyboardAwareScrollView contentContainerStyle={style.fields}>{children}</KeyboardAwareScrollView>
      <BottomActionsContainer containerStyle={style.actions}>{actions}</BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    fields: {gap: spacing.m, padding: spacing.m},
    actions: {paddingBottom: Math.max(spacing.m, insets.bottom)},
  });

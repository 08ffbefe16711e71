/*
 * Splits a page into a scrolling part for the fields and a bar for the buttons. The caller
 * supplies both.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';

interface FormPageProps {
  children: ReactNode;
  /** The buttons, which stay in view. */
  actions: ReactNode;
}

/** A page with fields above its buttons. */
export function FormPage({children, actions}: FormPageProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // The bar is a sibling of the scroll view, not its child. Inside it, the buttons would scroll
  // away with the fields on a long form.
  return (
    <View style={style.page}>
      <KeyboardAwareScrollView contentContainerStyle={style.fields}>{children}</KeyboardAwareScrollView>
      <BottomActionsContainer>{actions}</BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    fields: {gap: spacing.m, padding: spacing.m},
  });

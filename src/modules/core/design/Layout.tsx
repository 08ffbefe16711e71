import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionsContainer} from './BottomActionsContainer';
import {KeyboardAwareScrollView} from './keyboard/KeyboardAwareScrollView';

interface LayoutProps {
  children: ReactNode;
  /** Stays in view below the content. */
  footer?: ReactNode;
  /** False for a list, which scrolls by itself. */
  hasKeyboardAwareScrollView?: boolean;
}

/** For who moves by keyboard or screen reader, the buttons below a list come before its hundreds of rows. */
export const actionsFirst = {flexDirection: 'column-reverse'} as const;

/** A page of a form or a list. */
export function Layout({children, footer, hasKeyboardAwareScrollView = true}: LayoutProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  const actions = footer && <BottomActionsContainer>{footer}</BottomActionsContainer>;

  if (!hasKeyboardAwareScrollView) {
    return (
      <View style={[style.page, actionsFirst]}>
        {actions}
        <View style={style.list}>{children}</View>
      </View>
    );
  }
  return (
    <View style={style.page}>
      <KeyboardAwareScrollView contentContainerStyle={style.form}>{children}</KeyboardAwareScrollView>
      {actions}
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    form: {gap: spacing.m, padding: spacing.m},
    list: {flex: 1},
  });

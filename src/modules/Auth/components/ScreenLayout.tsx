import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

/** A page that scrolls when it has to; the footer stays at its end. */
export function ScreenLayout({children, footer}: {children: ReactNode; footer?: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});

  return (
    <ScrollView
      style={style.screen}
      contentContainerStyle={style.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
      <View style={style.footer}>{footer}</View>
    </ScrollView>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {backgroundColor: colors.neutrals.white},
    content: {flexGrow: 1, gap: spacing.l, padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
    footer: {flex: 1, justifyContent: 'flex-end'},
  });

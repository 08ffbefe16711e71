import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

/** Stands in place of the choices while a report is on its way. */
export function Loading({title}: {title: string}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View aria-busy style={style.column}>
      <ActivityIndicator size="large" color={style.spinner.color} />
      <Typography variant="l" fontWeight="800" textStyle={style.title}>
        {title}
      </Typography>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {minHeight: resPx(200), alignItems: 'center', justifyContent: 'center', gap: spacing.m},
    spinner: {color: colors.neutrals.gray_900},
    title: {textAlign: 'center'},
  });

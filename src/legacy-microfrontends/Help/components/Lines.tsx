import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

/** The lines of an answer, each behind an arrow. */
export function Lines({lines}: {lines: string[]}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return lines.map((line, position) => (
    <View key={position} style={style.line}>
      <View style={style.bullet}>
        <AppIcon name="arrowRight" size={resPx(16)} color={style.arrow.color} />
      </View>
      <Typography textStyle={style.text}>{line}</Typography>
    </View>
  ));
}

const createStyles = ({colors, spacing, typographies}: TallimoTheme) =>
  StyleSheet.create({
    line: {flexDirection: 'row', gap: spacing.xs},
    bullet: {height: typographies.m.lineHeight, justifyContent: 'center'},
    arrow: {color: colors.primary.primary_600},
    text: {flex: 1},
  });

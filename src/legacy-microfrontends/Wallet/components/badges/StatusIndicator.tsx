/*
 * Draws a status in a pill whose fill depends on the words themselves: the same string is the
 * label and the key of the colour lookup. The hook hands the status on to the style function
 * together with the theme.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {Box} from '../foundations/Box';
import {Text} from '../foundations/Text';

/** The words shown. */
export const STATUS_INDICATOR = {SUCCESS: 'EXITOSO', PENDING: 'EN PROCESO'} as const;

export function StatusIndicator({status}: {status?: string}) {
  const {style} = useThemedStyleAdapter(StatusIndicatorStyles, {status});

  return (
    <Box style={style.pill} testID="wallet-status-indicator">
      <Text bold style={style.label}>
        {status}
      </Text>
    </Box>
  );
}

function StatusIndicatorStyles({colors, corners, typographies, status}: TallimoTheme & {status?: string}) {
  // Partial because a status may be any string. One that is not listed finds no colour, and the
  // pill is then drawn without a fill.
  const backgrounds: Partial<Record<string, string>> = {
    [STATUS_INDICATOR.SUCCESS]: colors.tertiary.tertiary_600,
    [STATUS_INDICATOR.PENDING]: colors.semantic.warning.warning_500,
  };

  return StyleSheet.create({
    pill: {
      flexGrow: 1,
      justifyContent: 'center',
      width: resPx(90),
      height: resPx(40),
      borderRadius: corners.l,
      backgroundColor: backgrounds[status ?? ''],
    },
    label: {
      fontSize: typographies.xs.fontSize,
      lineHeight: typographies.xxs.lineHeight,
      textAlign: 'center',
      color: colors.neutrals.white,
    },
  });
}

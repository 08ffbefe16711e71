import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {StyleSheet, View} from 'react-native';

export function AlertInboxLoading() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.page} testID="alert-inbox-loading">
      <Pulse style={style.rows}>
        <View style={style.row} />
        <View style={style.row} />
        <View style={style.row} />
      </Pulse>
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {...StyleSheet.absoluteFill, top: spacing.m, backgroundColor: colors.neutrals.gray_100},
    rows: {gap: spacing.xs, paddingHorizontal: spacing.m},
    row: {height: resPx(104), borderRadius: corners.l, backgroundColor: colors.neutrals.gray_300},
  });

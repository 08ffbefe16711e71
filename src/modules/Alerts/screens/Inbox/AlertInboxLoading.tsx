import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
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

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {...StyleSheet.absoluteFill, top: spacing.m, backgroundColor: colors.neutrals.gray_100},
    rows: {gap: 20, paddingHorizontal: spacing.m},
    row: {height: 160, borderRadius: 12, backgroundColor: '#E0E0E0'},
  });

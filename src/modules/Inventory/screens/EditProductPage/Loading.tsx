import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

const FIELDS = [48, 48, 48, 48, 48, 64, 112];

/** Stands in place of a product's form until its data is there. */
export function Loading() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID="product-loading">
      <View style={[style.block, style.picture]} />
      {FIELDS.map((height, index) => (
        <View key={index} style={[style.block, {height: resPx(height)}]} />
      ))}
    </Pulse>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      gap: spacing.l,
      padding: spacing.m,
      backgroundColor: colors.neutrals.gray_100,
      overflow: 'hidden',
    },
    block: {borderRadius: corners.l, backgroundColor: colors.neutrals.gray_400},
    picture: {width: resPx(120), height: resPx(120)},
  });

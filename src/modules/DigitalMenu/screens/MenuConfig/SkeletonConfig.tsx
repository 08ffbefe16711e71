import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';
import {CARD_HEIGHT} from './Card';

/** The outline of the hub's cards. */
export function SkeletonConfig() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.cards} testID="content-loader-SkeletonConfig">
      <View style={style.card} />
      <View style={style.card} />
      <View style={style.card} />
    </Pulse>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    cards: {gap: spacing.m},
    card: {height: CARD_HEIGHT, borderRadius: corners.l, backgroundColor: colors.neutrals.gray_400},
  });

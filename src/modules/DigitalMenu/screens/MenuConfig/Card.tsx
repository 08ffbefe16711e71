import {Icon, resPx, Typography, useThemedStyleAdapter, type IconName, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

export const CARD_HEIGHT = resPx(72);

interface CardProps {
  icon: IconName;
  title: string;
  onPress: () => void;
}

/** Leads to one part of the digital menu. */
export function Card({icon, title, onPress}: CardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pressable role="button" style={({pressed}) => [style.card, pressed && style.pressed]} onPress={onPress}>
      <View style={style.icon}>
        <Icon name={icon} width={resPx(24)} height={resPx(24)} />
      </View>
      <Typography variant="l" fontWeight="800" textStyle={style.title}>
        {title}
      </Typography>
      <AppIcon name="arrowRight" size={resPx(16)} />
    </Pressable>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.s,
      minHeight: CARD_HEIGHT,
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s,
      borderWidth: 1,
      borderRadius: corners.l,
      borderColor: colors.neutrals.gray_400,
      backgroundColor: colors.neutrals.white,
    },
    pressed: {opacity: 0.5},
    icon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: resPx(40),
      height: resPx(40),
      borderRadius: resPx(20),
      backgroundColor: colors.primary.primary_100,
    },
    title: {flex: 1},
  });

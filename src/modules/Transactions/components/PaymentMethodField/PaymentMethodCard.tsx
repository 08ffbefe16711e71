import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Image, Pressable, StyleSheet, type ImageSourcePropType} from 'react-native';

interface PaymentMethodCardProps {
  name: string;
  logo?: ImageSourcePropType;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
}

export function PaymentMethodCard({
  name,
  logo,
  isSelected,
  onPress,
  testID = 'payment-method-card',
}: PaymentMethodCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isSelected});

  return (
    <Pressable role="radio" aria-checked={isSelected} onPress={onPress} style={style.card} testID={testID}>
      {logo && <Image source={logo} resizeMode="contain" style={style.logo} />}
      <Typography variant="s" fontWeight="800" numberOfLines={2} textStyle={style.name}>
        {name}
      </Typography>
    </Pressable>
  );
}

function createStyles({colors, corners, spacing, isSelected}: TallimoTheme & {isSelected: boolean}) {
  return StyleSheet.create({
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xxs,
      minHeight: resPx(88),
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.xxxs,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: isSelected ? colors.semantic.success.success_500 : colors.neutrals.gray_500,
      backgroundColor: colors.neutrals.white,
    },
    logo: {width: resPx(24), height: resPx(24)},
    name: {textAlign: 'center'},
  });
}

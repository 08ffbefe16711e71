import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface NewSaleCardProps {
  title: string;
  description: ReactNode;
  image: ImageSourcePropType;
  /** The ground of the image. */
  imageColor: string;
  onPress: () => void;
  testID?: string;
}

export function NewSaleCard({
  title,
  description,
  image,
  imageColor,
  onPress,
  testID = 'sale-drawer-card',
}: NewSaleCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {imageColor});

  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => [style.card, pressed && style.pressed]}
      testID={testID}
    >
      <View style={style.imageBox} testID="sale-container">
        <AppImage source={image} resizeMode="contain" style={style.image} />
      </View>
      <View style={style.texts}>
        <Typography variant="s" fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
        <Typography variant="xs" textStyle={style.description}>
          {description}
        </Typography>
      </View>
      <AppIcon name="arrowRight" size={resPx(20)} color={style.description.color} />
    </Pressable>
  );
}

const createStyles = ({colors, corners, spacing, imageColor}: TallimoTheme & {imageColor: string}) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    pressed: {opacity: 0.6},
    imageBox: {
      width: resPx(64),
      height: resPx(64),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.m,
      backgroundColor: imageColor,
    },
    image: {width: resPx(52), height: resPx(52)},
    texts: {flex: 1, gap: spacing.xxxs},
    title: {color: colors.secondary.secondary_700},
    description: {color: colors.neutrals.gray_800},
  });

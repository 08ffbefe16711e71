import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

interface SelectCardProps {
  title: string;
  description?: string;
  image: ImageKey;
  /** Shown beside the title, zero included. */
  counter?: number;
  onPress: () => void;
}

/** A card that leads to a page where something is chosen. */
export function SelectCard({title, description, image, counter, onPress}: SelectCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pressable role="button" onPress={onPress} style={({pressed}) => [style.card, pressed && style.pressed]}>
      <AppImage source={image} resizeMode="contain" style={style.image} />
      <View style={style.texts}>
        <View style={style.titleRow}>
          <Typography fontWeight="800" numberOfLines={1} textStyle={style.title}>
            {title}
          </Typography>
          {counter !== undefined && (
            <View style={style.badge}>
              <Typography variant="s" fontWeight="800" color={style.count.color}>
                {counter}
              </Typography>
            </View>
          )}
        </View>
        {description && (
          <Typography variant="xs" numberOfLines={2} color={style.description.color}>
            {description}
          </Typography>
        )}
      </View>
      <Icon name="ChevronRightIcon" width={resPx(15)} height={resPx(15)} />
    </Pressable>
  );
}

function createStyles({colors, corners, spacing}: TallimoTheme) {
  const {white, gray_500, gray_800} = colors.neutrals;
  const {info_100, info_900} = colors.semantic.info;

  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      height: resPx(88),
      paddingHorizontal: spacing.m,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: gray_500,
      backgroundColor: white,
    },
    pressed: {opacity: 0.6},
    image: {width: resPx(48), height: resPx(48)},
    texts: {flex: 1},
    titleRow: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    title: {flexShrink: 1},
    badge: {
      minWidth: resPx(24),
      alignItems: 'center',
      paddingHorizontal: spacing.xxs,
      borderRadius: corners.s,
      backgroundColor: info_100,
    },
    count: {color: info_900},
    description: {color: gray_800},
  });
}

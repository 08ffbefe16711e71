/*
 * Draws one store type as a pressable card, and a pulsing placeholder for a card that is still
 * loading. Both take their styles from the same factory, so the placeholder has the frame, minimum
 * height and picture size of the card that replaces it. The card keeps no state: the parent says
 * whether it is selected and decides what a press means.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {Pressable, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface StoreTypeCardProps {
  title: string;
  description?: string;
  /**
   * Without it the picture's box still keeps its size, so the texts of neighbouring cards stay
   * level.
   */
  icon?: ImageSourcePropType;
  selected?: boolean;
  /**
   * Fires for a selected card as well, which lets the parent take a choice back.
   */
  onPress: () => void;
  testID?: string;
}

export function StoreTypeCard({
  title,
  description,
  icon,
  selected = false,
  onPress,
  testID = 'store-type-card',
}: StoreTypeCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {selected});

  // A screen reader meets the card as one radio button. filter(Boolean) drops a missing
  // description, so the label is then the title alone, without a trailing ". ".
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={[title, description].filter(Boolean).join('. ')}
      testID={testID}
      style={({pressed}) => [style.card, pressed && style.pressed]}
      onPress={onPress}
    >
      <View style={style.picture}>
        <AppImage source={icon} resizeMode="contain" testID={`image-${testID}`} />
      </View>
      <View style={style.texts}>
        <Typography fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
        {description && (
          <Typography variant="s" numberOfLines={2} textStyle={style.description}>
            {description}
          </Typography>
        )}
      </View>
    </Pressable>
  );
}

/** Holds the place of a card that is still loading. */
export function SkeletonStoreTypeCard() {
  const {style} = useThemedStyleAdapter(createStyles, {selected: false});

  return (
    <Pulse style={style.card} testID="skeleton-store-type-card">
      <View style={[style.picture, style.block]} />
      <View style={style.texts}>
        <View style={[style.line, style.block]} />
        <View style={[style.line, style.shortLine, style.block]} />
      </View>
    </Pulse>
  );
}

/**
 * The border is 2 wide in both states and only its colour depends on `selected`, so choosing a
 * card moves nothing around it.
 */
function createStyles({colors, corners, spacing, selected}: TallimoTheme & {selected: boolean}) {
  const {white, gray_300, gray_500, gray_800, gray_900} = colors.neutrals;

  return StyleSheet.create({
    card: {
      flex: 1,
      minHeight: resPx(176),
      gap: spacing.s,
      padding: spacing.s,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: selected ? colors.tertiary.tertiary_600 : gray_500,
      backgroundColor: white,
    },
    pressed: {opacity: 0.6},
    picture: {width: resPx(48), height: resPx(48)},
    texts: {flex: 1, justifyContent: 'space-between', gap: spacing.xxxs},
    title: {color: gray_900},
    description: {color: gray_800},
    block: {borderRadius: corners.s, backgroundColor: gray_300},
    line: {height: resPx(16)},
    shortLine: {width: '60%'},
  });
}

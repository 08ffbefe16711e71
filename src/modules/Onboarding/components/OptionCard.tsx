import {IconV2, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

export interface OptionCardProps {
  icon?: ImageKey | ImageSourcePropType;
  title: string;
  description?: string;
  selected: boolean;
  /** Marks all of them when one has to be chosen. */
  error?: boolean;
  onPress: () => void;
}

/** One of several answers that can be ticked. */
export function OptionCard({icon, title, description, selected, error = false, onPress}: OptionCardProps) {
  const isMarked = selected && !error;
  const {style} = useThemedStyleAdapter(createStyles, {isMarked, error});

  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={[title, description].filter(Boolean).join('. ')}
      testID={`option-card-${title}`}
      style={style.card}
      onPress={onPress}
    >
      <AppImage source={icon} resizeMode="contain" width={48} height={48} testID="option-card-icon" />
      <View style={style.texts}>
        <Typography fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
        {description && (
          <Typography variant="s" textStyle={style.description}>
            {description}
          </Typography>
        )}
      </View>
      {isMarked && (
        <View style={style.badge} testID="check-circle">
          <IconV2 name="CheckIcon" width={resPx(10)} height={resPx(10)} fill="white" />
        </View>
      )}
    </Pressable>
  );
}

interface StyleValues {
  isMarked: boolean;
  error: boolean;
}

function createStyles({colors, corners, spacing, isMarked, error}: TallimoTheme & StyleValues) {
  const {gray_500, gray_800, gray_900, chateauGreen, white} = colors.neutrals;
  const markColor = isMarked ? chateauGreen : gray_500;

  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      // The badge stands in the corner.
      paddingRight: spacing.l,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: error ? colors.semantic.danger.danger_500 : markColor,
      backgroundColor: white,
    },
    texts: {flex: 1},
    title: {color: gray_900},
    description: {color: gray_800},
    badge: {
      position: 'absolute',
      top: -2,
      right: -2,
      width: resPx(24),
      height: resPx(24),
      alignItems: 'center',
      justifyContent: 'center',
      borderTopRightRadius: corners.l,
      borderBottomLeftRadius: corners.l,
      backgroundColor: chateauGreen,
    },
  });
}

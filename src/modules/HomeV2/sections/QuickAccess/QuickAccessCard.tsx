/*
 * Draws one card with its icon and title, and opens the target that quickAccessActions holds for
 * its key. The same key decides whether the card is disabled and which icon it gets, while the
 * type only picks the colours. Being disabled overrides those colours and blocks the press.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {cardShadow} from 'native-ui-kit/theme/cardShadow';
import {Platform, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {TallimoTheme as oldTheme} from '@/modules/core/design/legacy/appTheme';
import {useDisabledAction} from '@/modules/HomeV2/sections/useDisabledAction';
import {useOpenTarget} from '@/modules/HomeV2/sections/useOpenTarget';
import {quickAccessActions} from './quickAccessActions';
import {QuickAccessIcon, QuickAccessItemType} from './QuickAccessIcon';

interface QuickAccessCardProps {
  data?: {key?: string; title?: string; type?: string};
  offlineSupport?: boolean;
}

export function QuickAccessCard({data = {}, offlineSupport}: QuickAccessCardProps) {
  const {key, title, type} = data;
  // Settled before the styles, which need it for the colours.
  const {disabled} = useDisabledAction({actionIdentifier: key, offlineSupport});
  // Any other type, a missing one included, gets the light look.
  const isPrimary = type === QuickAccessItemType.PRIMARY;
  const {style} = useThemedStyleAdapter(createStyles, {isPrimary, disabled});
  const open = useOpenTarget(quickAccessActions);

  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled} style={style.card} onPress={() => open(key)}>
      <View style={style.icon}>
        <QuickAccessIcon name={key} type={type} disabled={disabled} />
      </View>
      <Typography variant="s" fontWeight="800" numberOfLines={2} textStyle={style.title}>
        {title}
      </Typography>
    </TouchableOpacity>
  );
}

/**
 * What the styles need to know beyond the theme.
 */
interface CardLook {
  isPrimary: boolean;
  disabled: boolean;
}

const {secondarys, neutrals} = oldTheme.PALETTE;

/** In a browser with enlarged texts a card takes the room of its longest word, and the next row what is too many. */
const widestWord = Platform.OS === 'web' && ({minWidth: 'min-content'} as unknown as ViewStyle);

/**
 * The theme and the look arrive merged in one object, because useThemedStyleAdapter is given the
 * look as its second argument.
 */
function createStyles({colors, corners, spacing, isPrimary, disabled}: TallimoTheme & CardLook) {
  const {white} = colors.neutrals;
  // Background, text and icon disc, in this order. A primary card has white text on secondary700,
  // a light one has secondary700 text on white. The greys for a disabled card are chosen below, at
  // each use.
  const [fill, ink, disc] = isPrimary
    ? [secondarys.secondary700, white, secondarys.secondary500]
    : [white, secondarys.secondary700, colors.primary.primary_100];

  return StyleSheet.create({
    card: {
      flex: 1,
      ...widestWord,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.s,
      // Four cards side by side leave little room for a word.
      paddingHorizontal: spacing.xxxs,
      borderRadius: corners.xl,
      backgroundColor: disabled ? neutrals.neutralsGray350 : fill,
      ...cardShadow,
    },
    icon: {
      width: resPx(36),
      height: resPx(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(18),
      backgroundColor: disabled ? neutrals.neutralsGray400 : disc,
    },
    title: {textAlign: 'center', color: disabled ? neutrals.neutralsGray600 : ink},
  });
}

/*
 * Shows a ring of progress, two lines of text and an arrow, all in one button that opens the link
 * of the block. Every part of the block may be missing: defaults fill the gaps, and without a link
 * the press does nothing.
 */
import {Icon, resPx, Typography, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {links} from '@/platform/links';
import {ProgressRing} from './ProgressRing';

export interface WalletBlock {
  data: {title?: string; details?: {description?: string; ctaUrl?: string}; progress?: {percentage?: number}};
}

/** Below this the ring would look empty. */
const LEAST_FILL = 15;

/** How much the store has earned with its card terminal on the way to the next step. */
export function BannerWallet({testID = 'banner-wallet', game}: {testID?: string; game: Partial<WalletBlock>}) {
  const {colors} = useTheme().theme;
  const {style} = useThemedStyleAdapter(walletBannerStyle);
  // Without data all three fall back, so the texts stay blank and the ring still appears. The ring
  // gets the larger of the percentage and LEAST_FILL: nothing or 4 gives 15, while 60 stays 60.
  const {title, details = {}, progress = {}} = game.data ?? {};
  const {description, ctaUrl} = details;

  // Asks first whether the link can be opened. Both calls may reject, and the press handler
  // swallows that, so a failure leaves the user on this screen.
  const openWallet = async () => {
    if (ctaUrl && (await links.canOpen(ctaUrl))) await links.open(ctaUrl);
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      style={style.banner}
      onPress={() => void openWallet().catch(() => {})}
      testID={testID}
    >
      <ProgressRing
        fill={Math.max(progress.percentage ?? 0, LEAST_FILL)}
        size={resPx(42)}
        lineWidth={resPx(4.5)}
        color={colors.primary.primary_500}
        trackColor={colors.purple[900]}
      >
        <Icon name="GamificationCoinIcon" width={resPx(21.2)} height={resPx(21.2)} />
      </ProgressRing>
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1} color={colors.neutrals.white}>
          {title}
        </Typography>
        <Typography variant="xs" numberOfLines={1} color={colors.neutrals.white}>
          {description}
        </Typography>
      </View>
      <View style={style.arrow}>
        <Icon name="ChevronRightIcon" color={colors.neutrals.white} fill={colors.neutrals.white} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The texts take what room the ring and the arrow leave, which pushes the arrow to the right edge.
 * The arrow's radius is half its side, which makes it a circle.
 */
const walletBannerStyle = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      marginHorizontal: spacing.m,
      padding: spacing.xs,
      borderRadius: resPx(100),
      backgroundColor: colors.purple[500],
    },
    texts: {flex: 1},
    arrow: {
      width: resPx(30),
      height: resPx(30),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(15),
      backgroundColor: colors.purple[900],
    },
  });

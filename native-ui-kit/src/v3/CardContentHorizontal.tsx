/*
 * Lays out a row for the inside of a card: an optional asset, then the texts, then an optional
 * arrow. The texts take the width that the fixed boxes at both ends leave. Each part is drawn only
 * when it is given, so a missing one leaves neither a box nor a gap.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../icons/Icon';
import type {TallimoTheme} from '../theme/theme';
import {useTheme} from '../theme/ThemeProvider';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

/**
 * Keys and values must stay the same words, because the `Variant` type is made from the keys while
 * the code compares the values.
 */
export const CardContentHorizontalVariant = {Icon: 'Icon', Illustration: 'Illustration', Image: 'Image'} as const;

type Variant = keyof typeof CardContentHorizontalVariant;

interface CardContentHorizontalProps {
  label?: string;
  description?: string;
  showArrow?: boolean;
  /** A picture or icon at the start. */
  asset?: ReactNode;
  /**
   * Changes only the corners of the asset's box, not its size.
   */
  variant?: Variant;
  testID?: string;
  /** Drawn after the label, such as a tag. */
  children?: ReactNode;
}

export function CardContentHorizontal({
  label,
  description,
  showArrow = false,
  asset,
  variant = CardContentHorizontalVariant.Icon,
  testID,
  children,
}: CardContentHorizontalProps) {
  const {style} = useThemedStyleAdapterV1(contentHorizontalStyles, {variant});
  // The arrow takes its colour as a prop and not from a style, so the theme is needed here as
  // well.
  const {theme} = useTheme();

  // The label takes the free width of its line and so pushes `children` to the end; they are drawn
  // even without a label. Label and description are cut after two lines each.
  return (
    <View style={style.row} testID={testID}>
      {asset && (
        <View style={style.asset} testID="content-horizontal-asset-container">
          {asset}
        </View>
      )}
      <View style={style.texts}>
        <View style={style.labelRow}>
          {label && (
            <Typography variant="m" fontFamily={FontTypes.Bold} numberOfLines={2} textStyle={style.label}>
              {label}
            </Typography>
          )}
          {children}
        </View>
        {description && (
          <Typography variant="s" fontFamily={FontTypes.Regular} numberOfLines={2} textStyle={style.description}>
            {description}
          </Typography>
        )}
      </View>
      {showArrow && (
        <View style={style.arrow} testID="content-horizontal-arrow-container">
          <Icon name="ChevronRightIcon" width={11} height={18} fill={theme.colors.neutrals.gray_900} />
        </View>
      )}
    </View>
  );
}

/**
 * The asset's box is 48 by 48 and clips what is larger. Image gets rounded corners, which show on
 * the picture only because of that clipping; Icon and Illustration keep square ones.
 */
function contentHorizontalStyles({colors, spacing, corners}: TallimoTheme, {variant}: {variant: Variant}) {
  const {gray_800, gray_900} = colors.neutrals;

  return StyleSheet.create({
    row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    asset: {
      width: 48,
      height: 48,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: variant === CardContentHorizontalVariant.Image ? corners.m : 0,
    },
    texts: {flex: 1, alignItems: 'flex-start'},
    labelRow: {width: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    label: {flex: 1, textAlign: 'left', color: gray_900},
    description: {width: '100%', marginTop: spacing.xxxs, textAlign: 'left', color: gray_800},
    arrow: {width: 24, height: 24, justifyContent: 'center', paddingLeft: spacing.xs},
  });
}

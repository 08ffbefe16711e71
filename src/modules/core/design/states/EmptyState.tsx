/*
 * Centres a picture, a heading, a text and a button in a scroll view, so that the button can still
 * be reached when there is little room. For a problem, the two texts are joined into one
 * announcement, and what the announcement hook returns is spread on both of them.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {joinSpoken} from 'native-ui-kit/typography/spokenState';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {AppImage, type ImageKey} from '../images/AppImage';

export interface EmptyStateProps {
  title?: string;
  subtitle?: ReactNode;
  /**
   * Leaving it out shows the default picture, not an empty place.
   */
  imageSource?: ImageKey | ImageSourcePropType;
  /**
   * Label and action come together, so there is no button without something to do.
   */
  cta?: {title: string; onPress: () => void};
  containerStyle?: StyleProp<ViewStyle>;
  withPadding?: boolean;
  /** Screen readers say at once what has gone wrong. */
  isProblem?: boolean;
  /**
   * The picture's id is built from it: 'generic-error' gives 'generic-error-image'.
   */
  testID?: string;
}

/** Fills the place of content that isn't there: a picture, what it means and a way on. */
export function EmptyState({
  title,
  subtitle,
  imageSource = 'core.editFile',
  cta,
  containerStyle,
  withPadding = true,
  isProblem = false,
  testID = 'empty-state',
}: EmptyStateProps) {
  const {style} = useThemedStyleAdapter(emptyInventoryStyles, {withPadding});
  // isProblem decides what is passed, not whether the hook is called, because hooks have to run in
  // the same order on every render.
  const spoken = useAnnouncement(isProblem ? joinSpoken(title, subtitle) : undefined);

  return (
    <ScrollView testID={testID} contentContainerStyle={[style.content, containerStyle]}>
      {imageSource && (
        <AppImage source={imageSource} resizeMode="contain" style={style.image} testID={`${testID}-image`} />
      )}
      {title && (
        <Typography {...spoken} role="heading" variant="xl" fontWeight="800" textStyle={style.title}>
          {title}
        </Typography>
      )}
      {subtitle && (
        <Typography {...spoken} textStyle={style.subtitle}>
          {subtitle}
        </Typography>
      )}
      {cta && (
        <View style={style.button}>
          <PrimaryButton text={cta.title} onPress={cta.onPress} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * flexGrow makes short content as high as the scroll view, which centring needs, and still lets
 * long content grow past it and scroll. paddingTop overrides padding, so withPadding affects the
 * sides and the bottom only.
 */
const emptyInventoryStyles = ({colors, spacing, withPadding}: TallimoTheme & {withPadding: boolean}) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      // None above, where little room is left for the button.
      padding: withPadding ? spacing.m : 0,
      paddingTop: 0,
    },
    image: {width: resPx(120), height: resPx(120)},
    // In a browser a name in one long word would widen it.
    title: {maxWidth: '100%', marginTop: spacing.m, textAlign: 'center'},
    subtitle: {marginTop: spacing.xs, color: colors.neutrals.gray_800, textAlign: 'center'},
    button: {width: '100%', marginTop: spacing.m},
  });

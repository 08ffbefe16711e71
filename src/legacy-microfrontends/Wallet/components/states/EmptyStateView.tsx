/*
 * Draws an empty or failed state: a picture, a title, a message, an optional button and any
 * children below. The screen and type select a case from the shared table, which supplies texts
 * and the button's look. Title and message given as properties win over that case, whereas the
 * picture of a known type wins over the given source. A pair that the table lacks leaves just what
 * the properties supply.
 */
import type {ReactNode} from 'react';
import {StyleSheet, type ImageProps, type ImageStyle} from 'react-native';
import {Button} from '../buttons/Button';
import {Box, type BoxProps} from '../foundations/Box';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {spacing} from '../foundations/tokens';
import {Picture} from '../Picture';
import {EmptyStateCases, type TypesOfEmptyState} from './emptyStateCases';

/**
 * Metro bundles images by literal require paths, so the paths cannot be built from the type.
 */
const pictures = {
  ERROR: require('../../assets/illustrations/emptyState/emptyError.png'),
  NOT_FOUND: require('../../assets/illustrations/emptyState/emptyNotFound.png'),
  NOT_FOUND_DISBURSEMENTS: require('../../assets/illustrations/emptyState/emptyNotFoundDisbursement.png'),
};

interface EmptyStateViewProps {
  type?: TypesOfEmptyState;
  /** The route that shows it, which has texts of its own for most types. */
  sourceScreen?: string;
  /**
   * Replaces the table's title unless null or undefined; an empty string counts as given and hides
   * it.
   */
  title?: string;
  message?: string;
  /** For types without a picture. */
  source?: ImageProps['source'];
  /**
   * A style in spite of its name. It comes last in the style list, so a width of 120 here beats
   * the usual 75.
   */
  imgProps?: ImageStyle;
  /**
   * Shows the button, whose label and hierarchy come from the table and not from properties.
   */
  hasCTA?: boolean;
  onPressCTA?: () => void;
  justify?: BoxProps['justify'];
  children?: ReactNode;
}

export function EmptyStateView({
  type,
  sourceScreen,
  title,
  message,
  source,
  imgProps,
  hasCTA = false,
  onPressCTA,
  justify = 'flex-start',
  children,
}: EmptyStateViewProps) {
  // Undefined when the screen or type is unknown, hence the optional chaining below.
  const texts = EmptyStateCases(sourceScreen, type);

  return (
    <Box align="center" justify={justify} margin={{top: 'l'}} style={styles.page} testID="wallet-error-handler-view">
      <Picture
        source={isNameIn(pictures, type) ? pictures[type] : source}
        resizeMode="contain"
        style={[styles.picture, imgProps]}
      />
      <Text.M bold align="center" color="neutrals.900" padding="0 sm">
        {title ?? texts?.title}
      </Text.M>
      <Text.Sm align="center" color="neutrals.800" padding="0 sm">
        {message ?? texts?.message}
      </Text.Sm>
      {hasCTA && (
        <Button full size="sm" hierarchy={texts?.button?.hierarchy} style={styles.button} onPress={onPressCTA}>
          {texts?.button?.label ?? ''}
        </Button>
      )}
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1},
  picture: {width: 75, height: 75, marginBottom: spacing.xs},
  button: {marginTop: spacing.m},
});

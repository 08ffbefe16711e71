/*
 * Stacks a picture and up to two texts in a centred column; a text that is left out takes its gap
 * with it.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

interface ModalMessageProps {
  img: ImageKey;
  title?: string;
  /**
   * Ends up inside a Typography, so a node given here has to be one that can stand within text.
   */
  subtitle?: ReactNode;
}

/** What a sheet asks or says, with a picture. */
export function ModalMessage({img, title, subtitle}: ModalMessageProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.column}>
      <AppImage source={img} resizeMode="contain" width={resPx(80)} height={resPx(80)} testID="modal-message-img" />
      {title && (
        <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
          {title}
        </Typography>
      )}
      {subtitle && <Typography textStyle={style.text}>{subtitle}</Typography>}
    </View>
  );
}

/**
 * Stretching gives the column its parent's width, which the texts' maxWidth of 100% is then
 * measured against.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {alignSelf: 'stretch', alignItems: 'center', gap: spacing.xs},
    // In a browser a name in one long word would widen it.
    text: {maxWidth: '100%', textAlign: 'center'},
  });

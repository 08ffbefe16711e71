/*
 * Shows a translated title, a subtitle and a retry button, centred from top to bottom on a white
 * page. It keeps no state: the caller decides when to show it and what onRetry does.
 */
import {PrimaryButton} from 'native-ui-kit/buttons/PrimaryButton';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {Typography} from 'native-ui-kit/typography';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

interface LoadErrorProps {
  onRetry: () => void;
  /**
   * Drawn below the retry button, for example for a second way out.
   */
  children?: ReactNode;
}

/** Fills a screen that could not be loaded, so that nobody is stuck on an empty one. */
export function LoadError({onRetry, children}: LoadErrorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.screen}>
      <Typography variant="l" fontWeight="800" textStyle={style.text}>
        {t('title')}
      </Typography>
      <Typography textStyle={style.text}>{t('subtitle')}</Typography>
      <PrimaryButton text={t('ctaLabel')} onPress={onRetry} />
      {children}
    </View>
  );
}

/**
 * justifyContent centres only vertically. The texts stretch across the width, so they need
 * textAlign to be centred too.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      justifyContent: 'center',
      gap: spacing.m,
      padding: spacing.l,
      backgroundColor: colors.neutrals.white,
    },
    text: {textAlign: 'center'},
  });

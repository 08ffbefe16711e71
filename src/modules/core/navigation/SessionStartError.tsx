import {PrimaryButton} from 'native-ui-kit/buttons/PrimaryButton';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {Typography} from 'native-ui-kit/typography';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {endSession} from '../session/endSession';

/** Shown when user or stores could not be loaded, so that nobody is stuck on an empty screen. */
export function SessionStartError({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.screen}>
      <Typography variant="l" fontWeight="800" textStyle={style.text}>
        {t('commons.genericError.title')}
      </Typography>
      <Typography textStyle={style.text}>{t('commons.genericError.subtitle')}</Typography>
      <PrimaryButton text={t('commons.genericError.ctaLabel')} onPress={onRetry} />
      <PrimaryButton
        text={t('menu.commons.logout')}
        colorScheme="SECONDARY"
        onPress={() => endSession().catch(() => {})}
      />
    </View>
  );
}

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

import {FontTypes, PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {APP_URL_TO_STORE} from '@/modules/core/config/constants';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {links} from '@/platform/links';
import {updates} from '@/platform/updates';

/** Asks for the new version of the app. */
export function ForceUpdate() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.forceUpdate'});
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {insets});

  const openPlayStore = () => {
    // A browser gets the new version by loading the page again.
    const opening = APP_URL_TO_STORE ? links.open(APP_URL_TO_STORE) : updates.restart();
    opening.catch(() => {});
  };

  return (
    <View style={style.screen}>
      <View style={style.message}>
        <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.text}>
          {t('title')}
        </Typography>
        <AppImage
          source={require('../../../../../assets/common/megaphone.png')}
          resizeMode="contain"
          height={resPx(300)}
          alt=""
        />
        <Typography fontFamily={FontTypes.NunitoLight} textStyle={style.text}>
          {t('subTitle')}
          <Typography fontWeight="800">{t('subTitleHint')}</Typography>
        </Typography>
      </View>
      <PrimaryButton text={t('text_action_button')} onPress={openPlayStore} />
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: insets.top + spacing.m,
      paddingBottom: insets.bottom + spacing.m,
      paddingHorizontal: spacing.m,
      backgroundColor: colors.neutrals.white,
    },
    message: {flex: 1, justifyContent: 'space-evenly'},
    text: {textAlign: 'center'},
  });

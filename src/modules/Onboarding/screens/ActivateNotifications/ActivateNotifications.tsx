/*
 * Lays out the step that invites to push messages: a picture in the middle and two buttons in the
 * footer. The handlers come from useNotification, which records the answer and navigates, so no
 * progress is kept here. The theme supplies the styles and the user's country decides on the legal
 * text.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useSession} from '@/modules/core/session/SessionContext';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {useNotification} from './useNotification';

/** Invites to allow push messages. */
export function ActivateNotifications() {
  // With the prefix, t('title') reads onboarding.activateNotifications.title.
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.activateNotifications'});
  const {style} = useThemedStyleAdapter(createStyles);
  // Needed for country_id alone: the legal text is shown when it equals Colombia's and left out
  // otherwise.
  const {user} = useSession();
  const {activateNotifications, skip} = useNotification();

  return (
    <Layout
      currentStep={8}
      title={t('title')}
      description={t('description')}
      Footer={
        <View style={style.buttons}>
          <PrimaryButton text={t('activate')} onPress={activateNotifications} />
          <PrimaryButton text={t('skip')} colorScheme="SECONDARY" onPress={skip} />
        </View>
      }
    >
      <View style={style.picture}>
        <AppImage
          source={require('@/modules/Onboarding/pictures/phoneAlerts.png')}
          resizeMode="contain"
          width={resPx(280)}
          height={resPx(280)}
        />
      </View>
      {user.country_id === COUNTRIES.COLOMBIA && (
        <Typography variant="xs" textStyle={style.legal}>
          {t('legal')}
        </Typography>
      )}
    </Layout>
  );
}

/**
 * The picture's box grows into the free height, which keeps the picture centred on tall screens.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    buttons: {gap: spacing.xs},
    picture: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.m},
    legal: {color: colors.neutrals.gray_800},
  });

/*
 * Shows the consent sheet and stores the answer as the legalModalNotifications flag, the one
 * useModalManager reads to decide whether to ask. A press on the button starts the write, the
 * button shows a loading state while it runs, and success logs an event and leaves the sheet.
 * Closing the sheet by other means stores nothing, so the flag stays unset and the question can
 * come up again when useModalManager is next mounted.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';
import {useWrite} from '@/modules/core/writes/useWrite';

/** Asks people in Colombia whether messages may reach them outside the hours that the law allows. */
export function LegalNotificationModal({navigation}: ScreenProps<'legalNotification'>) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {user} = useSession();
  const {saveFirstTimes} = useFirstTimeUses();

  // The write takes no input of its own, hence the void argument. The button wraps accept in a
  // function so that the press event isn't handed over as that input.
  const {write: accept, isWriting} = useWrite({
    run: (_typed: void, {update}) =>
      // A flag may be set twice, so it needs no key.
      update('flag', () => saveFirstTimes({userId: user.id, newFirstTimeUse: {legalModalNotifications: true}})),
    refreshes: 'seeNotice',
    failureToast: {title: t('commons.toast.error'), description: t('commons.genericError.subtitle')},
    // Both the event and the way back wait for success. After a failed write the sheet is still
    // open, so the user can press again, and no acceptance is logged that wasn't stored.
    onSuccess() {
      new EventBuilder().name('app_notifications_law_accepted').operator('AmplitudeEvents').addOperator().build();
      navigation.goBack();
    },
  });

  // The greeting leaves out the comma and the name when the user has no first name.
  return (
    <ModalBottomSheet
      onClose={navigation.goBack}
      footer={
        <BottomActions>
          <PrimaryButton
            testID="agree-notifications-btn"
            colorScheme="PRIMARY"
            state={isWriting ? 'LOADING' : 'DEFAULT'}
            text={t('welcome.legalModalColombia.acceptNotifications')}
            onPress={() => accept()}
          />
        </BottomActions>
      }
    >
      <AppImage source="core.notification" resizeMode="contain" style={style.image} />
      <Typography variant="xl" fontWeight="800" textStyle={style.text}>
        {user.first_name ? `¡Hola, ${user.first_name}!` : '¡Hola!'}
      </Typography>
      <Typography textStyle={style.text}>{t('welcome.legalModalColombia.title')}</Typography>
      <Typography textStyle={style.text}>{t('welcome.legalModalColombia.lawContent')}</Typography>
      <Typography fontWeight="800" textStyle={style.text}>
        {t('welcome.legalModalColombia.bottomContent')}
      </Typography>
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    image: {height: resPx(120)},
    text: {textAlign: 'center', marginBottom: spacing.m},
  });

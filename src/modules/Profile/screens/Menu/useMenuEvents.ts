import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {APP_URL_TO_STORE} from '@/modules/core/config/constants';
import {useOSPlatform} from '@/modules/core/config/useOSPlatform';
import {useHandleWithNet} from '@/modules/core/connectivity/useHandleWithNet';
import {shareContent} from '@/modules/core/design/shareContent';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {useToastAdapter} from '@/modules/core/toast/useToastAdapter';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {useLogout} from '@/modules/Profile/hooks/useLogout';
import {useUserStatus} from '@/modules/Profile/hooks/useUserStatus';
import {links} from '@/platform/links';
import {callAll} from './callAll';
import {pressOptionEvent} from './pressOptionEvent';
import {useDeleteAccount} from './useDeleteAccount';

const reportDeletion = (confirmation: 'approved' | 'denied') =>
  NewGlobalEvent({AmplitudeEvents: [{eventName: 'user_account_deleted', args: {confirmation}}]});

const openLink = (link: string) => links.open(link).catch(() => {});

/** What the parts of the profile menu do when they are pressed. */
export function useMenuEvents() {
  const {t} = useTranslation('translation', {keyPrefix: 'menu'});
  const {languageFormatter} = useLanguageContext();
  const navigation = useNavigation<AppNavigation>();
  const {user} = useSession();
  const {isIOS} = useOSPlatform();
  const {showToast} = useToastAdapter();
  const {onePress} = useOnePress();
  const handleWithNet = useHandleWithNet();
  const {handleWithoutSuspended} = useUserStatus();
  const {askToLogout} = useLogout();
  const {handleDeleteAccount} = useDeleteAccount();

  const onlineOption = (label: string, open: () => unknown) =>
    handleWithNet(() => {
      pressOptionEvent(label);
      open();
    });

  const document = (title: string, source: string) =>
    onlineOption(title, () => navigation.navigate('WebViewDocs', {source, title}));

  const shareApp = async () => {
    const address = isIOS ? APP_URL_TO_STORE : t('shareWithFriends.url');
    const {success, instead} = await shareContent({
      subject: t('shareWithFriends.subject'),
      title: t('shareWithFriends.downloadApp'),
      message: `${t('shareWithFriends.message')} ${address}`,
    }).catch(() => ({success: false, instead: undefined}));

    if (instead) return;
    showToast({
      message: t(success ? 'shareWithFriends.thanksForShare' : 'shareWithFriends.sharePlease'),
      nativeAndroidToastOptions: {duration: 'LONG'},
    });
    if (success) NewGlobalEvent({AnalyticsEvents: [{eventName: 'share_friend'}]});
  };

  const deleteAccountAlert = () =>
    languageFormatter.newAlertMessage({
      subtitle: t('deleteAccount.areYouSure'),
      t1: t('deleteAccount.back'),
      press1: () => reportDeletion('denied'),
      t2: t('deleteAccount.confirm'),
      style2: 'destructive',
      press2() {
        reportDeletion('approved');
        void handleDeleteAccount();
      },
    });

  return {
    addBusinessEvent: () =>
      handleWithoutSuspended(() => {
        pressOptionEvent(t('addBusiness'));
        navigation.navigate('NewStore');
      }),
    collectionContactsEvent() {
      pressOptionEvent(t('collectionContacts'));
      navigation.navigate('ContactV2', {contact_type_id: CONTACT_TYPE_ID.CLIENT});
    },
    paymentContactsEvent() {
      pressOptionEvent(t('paymentContacts'));
      navigation.navigate('ContactV2', {contact_type_id: CONTACT_TYPE_ID.PROVIDER});
    },
    joinTelegram: onlineOption(t('joinTelegram'), () => openLink(t('links.telegramCommunity'))),
    joinFacebook: onlineOption(t('joinFacebook'), () => openLink(t('links.facebookCommunity'))),
    joinWhatsapp: onlineOption(t('joinWhatsapp'), () => openLink(t('links.whatsappChannel'))),
    share: onlineOption(t('shareTallimoWithFriends'), () => onePress(shareApp)),
    termsAndConditions: document(t('termsAndConditions'), t('termsAndConditionsV2.url')),
    dataTreatment: document(t('dataTreatmentTitle'), t('dataTreatment.url')),
    handlePrinterV2() {
      navigation.navigate('Printer');
      new EventBuilder()
        .name('cs_printer')
        .params({origin: 'profile'})
        .operator('AmplitudeEvents')
        .addOperator()
        .build();
    },
    handleDeleteAccount: callAll(() => pressOptionEvent(t('deleteAccountQuestion')), deleteAccountAlert),
    editProfileEvent() {
      navigation.navigate('EditUser', {user_id: user.id});
      pressOptionEvent(t('profile.editProfile'));
      NewGlobalEvent({AnalyticsEvents: [{eventName: 'edit_store'}]});
    },
    logout: askToLogout,
  };
}

export type MenuEvents = ReturnType<typeof useMenuEvents>;

import {ModalInformativeScreenAdapter} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {imageMap} from '@/modules/core/design/images/imageMap';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {useContactSupport} from '@/modules/core/support/useContactSupport';

const reportChat = () => NewGlobalEvent({AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}]});

/** The only way on for a suspended user is to write to support. */
export function ErrorSuspendedAccount() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.blockedAccount'});
  const {getImagesIcons} = useLanguageContext();
  const contactSupport = useContactSupport(reportChat);
  useBackPress();

  return (
    <ModalInformativeScreenAdapter
      logo={getImagesIcons('tallimoFull')}
      imageSrc={imageMap.core.error}
      title={t('titleBlockPayLinks')}
      buttonText={t('buttonText')}
      handleButton={contactSupport}
    />
  );
}

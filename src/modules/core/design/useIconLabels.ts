import {getSpokenLabels} from 'native-ui-kit/typography/spokenLabels';
import {useTranslation} from 'react-i18next';

/** Names for buttons that show only an icon. */
export function useIconLabels() {
  const {i18n} = useTranslation();
  return getSpokenLabels(i18n.language);
}

import {getSpokenLabels} from 'native-ui-kit/typography/spokenLabels';
import {useTranslation} from 'react-i18next';

/** Names for buttons that show only an icon, also after the language has changed. */
export function useIconLabels() {
  useTranslation();
  return getSpokenLabels();
}

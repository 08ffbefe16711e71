import {useTranslation} from 'react-i18next';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

/** The texts about clients or about suppliers. */
export function useContactTexts(contactTypeId: number) {
  const kind = contactTypeId === CONTACT_TYPES.Client ? 'client' : 'provider';
  return useTranslation('translation', {keyPrefix: `contactsV2.${kind}`});
}

import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {readStatus} from '@/modules/core/http/readStatus';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import {updateStore} from '@/modules/core/stores/useCases';
import {storeInfoKey} from '@/modules/DigitalMenu/hooks/useStoreInfo';
import {validateURL} from '@/modules/DigitalMenu/repositories/validateURL';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';

class AddressTaken extends Error {}

const CONFLICT = 409;
// Another store may have taken it since the check.
const isTaken = (error: unknown) => error instanceof AddressTaken || readStatus(error) === CONFLICT;

interface MenuAddress {
  storeId: string;
  /** The store's part of the address, as it is stored. */
  savedSlug: string;
  onSaved: (slug: string) => void;
}

/** The store's part of its menu's address, which no other store may have. */
export function useStoreUrlForm({storeId, savedSlug, onSaved}: MenuAddress) {
  const {t} = useTranslation();
  const {store, replaceStore} = useSession();
  const queryClient = useQueryClient();
  const [urlSlug, setUrlSlug] = useState(savedSlug);
  const [takenSlug, setTakenSlug] = useState<string>();

  const {write, isWriting} = useWrite({
    async run(slug: string, {update}) {
      // As a step, since an address whose answer was lost is taken by this very store.
      const isFree = await update('check', async (key) => {
        const answer = await validateURL(slug, key);
        if (!answer) throw new Error('Nobody knows whether the address is free');
        return answer.available;
      });
      if (!isFree) throw new AddressTaken();

      await update('address', (key) => updateStore(apiStoresRepository)({id: storeId, urlName: slug}, key));
      // Codes are drawn from these, also when the store can't be read again.
      replaceStore(storeId, {store: {...store, urlName: slug}});
      queryClient.setQueryData(storeInfoKey(storeId), {id: storeId, urlName: slug});
      return slug;
    },
    refreshes: 'changeStores',
    // The field itself says that it is taken.
    failureToast: (error) => (isTaken(error) ? undefined : t('commons.genericError.title')),
    onSuccess(_answer, slug) {
      sendMenuEvent('digital_menu_url_configs_saved');
      onSaved(slug);
    },
    onFailure(error) {
      if (isTaken(error)) setTakenSlug(urlSlug);
    },
  });

  const findError = () => {
    if (urlSlug === savedSlug) return undefined;
    if (!urlSlug) return t('onboarding.createStore.required');
    return urlSlug === takenSlug ? t('digitalMenu.storeUrl.errorUrl') : undefined;
  };
  const error = findError();

  return {
    urlSlug,
    error,
    canSave: urlSlug !== savedSlug && !error,
    isSaving: isWriting,
    save: () => write(urlSlug),
    changeSlug(slug: string) {
      setUrlSlug(slug);
      setTakenSlug(undefined);
    },
  };
}

import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {readStatus} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import {updateStore} from '@/modules/core/stores/useCases';
import {useWrite} from '@/modules/core/writes/useWrite';
import {ChangedMeanwhile} from '@/modules/core/writes/writeSteps';
import {storeInfoKey} from '@/modules/DigitalMenu/hooks/useStoreInfo';
import {getStoreInfo} from '@/modules/DigitalMenu/repositories/getStoreInfo';
import {validateURL, type AddressCheck} from '@/modules/DigitalMenu/repositories/validateURL';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';

class AddressRefused extends Error {
  constructor(readonly text: 'errorUrl' | 'errorCharacters') {
    super('This address is not to be had');
  }
}

const CONFLICT = 409;

function readRefusal(error: unknown) {
  if (error instanceof AddressRefused) return error.text;
  if (error instanceof ChangedMeanwhile) return undefined;
  // Another store may have taken it since the check.
  return readStatus(error) === CONFLICT ? 'errorUrl' : undefined;
}

interface MenuAddress {
  storeId: string;
  /** The store's part of the address, as it is stored. */
  savedSlug: string;
}

/** The store's part of its menu's address, which no other store may have. */
export function useStoreUrlForm({storeId, savedSlug}: MenuAddress) {
  const {t} = useTranslation();
  const {store, replaceStore} = useSession();
  const queryClient = useQueryClient();
  // Until something is typed, the field follows what is stored.
  const [typed, setTyped] = useState<{slug: string; seen: string}>();
  const urlSlug = typed?.slug ?? savedSlug;
  const [refusal, setRefusal] = useState<AddressRefused['text']>();

  const takeOver = (slug: string) => {
    // Codes are drawn from these, also when the store can't be read again.
    replaceStore(storeId, {store: {...store, urlName: slug}});
    queryClient.setQueryData(storeInfoKey(storeId), {id: storeId, urlName: slug});
  };

  const {write, isWriting, hasFailed} = useWrite({
    async run(slug: string, {update, change}) {
      // As a step, since an address whose answer was lost is taken by this very store.
      const {available, reason} = await update('check', async (key): Promise<AddressCheck> => {
        // Capitals make no other address.
        const isOwn = (address?: string | null) => address?.toLowerCase() === slug.toLowerCase();
        if (isOwn(savedSlug)) return {available: true};
        const answer = await validateURL(slug, key);
        if (!answer) throw new Error('Nobody knows whether the address is free');
        if (answer.available || answer.reason === 'CHARACTERS') return answer;
        // Another phone may have given it to this very store.
        return {available: isOwn((await getStoreInfo(storeId))?.urlName)};
      });
      if (!available) throw new AddressRefused(reason === 'CHARACTERS' ? 'errorCharacters' : 'errorUrl');

      const before = {id: storeId, urlName: typed?.seen};
      await change('address', {before, after: {id: storeId, urlName: slug}}, ({was, ...address}, key) =>
        updateStore(apiStoresRepository)(address, key, was),
      );
      takeOver(slug);
      return slug;
    },
    refreshes: 'changeStores',
    // The field itself says why it is refused.
    failureToast: (error) => (readRefusal(error) ? undefined : t('commons.genericError.title')),
    onSuccess() {
      sendMenuEvent('digital_menu_url_configs_saved');
      setTyped(undefined);
      // After a lost answer another phone may have changed it again.
      void queryClient.invalidateQueries({queryKey: storeInfoKey(storeId)});
    },
    onFailure(error) {
      setRefusal(readRefusal(error));
      const [newerSlug] = error instanceof ChangedMeanwhile ? error.values : [];
      if (newerSlug) takeOver(newerSlug);
    },
  });

  const findError = () => {
    if (urlSlug === savedSlug) return undefined;
    if (!urlSlug) return t('onboarding.createStore.required');
    return refusal && t(`digitalMenu.storeUrl.${refusal}`);
  };
  const error = findError();

  return {
    urlSlug,
    error,
    canSave: (urlSlug !== savedSlug || hasFailed) && !error,
    isSaving: isWriting,
    save: () => write(urlSlug),
    changeSlug(slug: string) {
      // It would be lost with what is being saved.
      if (isWriting) return;
      setTyped({slug, seen: typed?.seen ?? savedSlug});
      setRefusal(undefined);
    },
  };
}

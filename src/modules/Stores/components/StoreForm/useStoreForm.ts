import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm} from 'react-hook-form';
import type {CountryData} from '@/data/countries/countryData';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {useFollowRecord, type WholeRecord} from '@/modules/core/forms/useFollowRecord';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {ROLE} from '@/modules/core/tables/roles';
import {storeSchema, type StoreFormInput, type StoreFormValues} from './storeSchema';

/** A store with the name of what it sells. */
export interface EditedStore extends Store {
  storeTypeName: string;
}

/** The form of a new store, or of the one that is given. */
export function useStoreForm(store?: EditedStore) {
  const {country} = useGlobalContext();
  const {user} = useSession();
  const storeCountry = useCountriesData().find(({id}) => id === store?.countryId);
  const record = store && getStoreFormDefaultValues(store, storeCountry, user.phone);

  const form = useForm<StoreFormInput, unknown, StoreFormValues>({
    mode: 'onChange',
    resolver: zodResolver(storeSchema),
    defaultValues: record ?? {name: '', phoneCountryId: country.id},
  });
  const seen = useFollowRecord({form, record});

  // What is stored may break a rule, and can't be saved again until it is corrected.
  const showWhatIsWrong = useEffectEvent(() => store && void form.trigger());
  useEffect(() => showWhatIsWrong(), []);

  return {form, seen};
}

export type StoreFormState = ReturnType<typeof useStoreForm>['form'];

const getStoreFormDefaultValues = (
  store: EditedStore,
  country?: CountryData,
  userPhone?: string | null,
): WholeRecord<StoreFormInput> => ({
  image: {uri: store.imageUrl ?? ''},
  storeType: {id: store.storeTypeId, name: store.storeTypeName},
  name: store.name,
  phone: store.phone || suggestPhone(store, country, userPhone),
  // Without one the form asks for it.
  phoneCountryId: country?.id as number,
  address: store.address ?? '',
  city: store.city ?? '',
  email: store.email ?? '',
  document: store.document ?? '',
});

/** The guided start asks for no phone of the store, so its owner is offered the number of the account. */
function suggestPhone({userType}: Store, country?: CountryData, userPhone?: string | null) {
  if (userType !== ROLE.OWNER || !country || !userPhone?.startsWith(country.code)) return '';
  return userPhone.slice(country.code.length);
}

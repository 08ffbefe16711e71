import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm} from 'react-hook-form';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import type {Store} from '@/modules/core/stores/Store';
import {storeSchema, type StoreFormInput, type StoreFormValues} from './storeSchema';

/** A store with the name of what it sells. */
export interface EditedStore extends Store {
  storeTypeName: string;
}

/** The form of a new store, or of the one that is given. */
export function useStoreForm(store?: EditedStore) {
  const {country} = useGlobalContext();
  const countries = useCountriesData();
  const isOffered = countries.some(({id}) => id === store?.countryId);
  const record = store && getStoreFormDefaultValues(store, isOffered);

  const form = useForm<StoreFormInput, unknown, StoreFormValues>({
    mode: 'onChange',
    resolver: zodResolver(storeSchema),
    defaultValues: record ?? {name: '', phoneCountryId: country.id},
  });
  useFollowRecord({form, record});

  // What is stored may break a rule, and can't be saved again until it is corrected.
  const showWhatIsWrong = useEffectEvent(() => store && void form.trigger());
  useEffect(() => showWhatIsWrong(), []);

  return form;
}

export type StoreFormState = ReturnType<typeof useStoreForm>;

const getStoreFormDefaultValues = (store: EditedStore, isCountryOffered: boolean) =>
  ({
    image: {uri: store.imageUrl ?? ''},
    storeType: {id: store.storeTypeId, name: store.storeTypeName},
    name: store.name,
    phone: store.phone ?? '',
    phoneCountryId: isCountryOffered ? store.countryId : undefined,
    address: store.address ?? '',
    city: store.city ?? '',
    email: store.email ?? '',
    document: store.document ?? '',
  }) as StoreFormInput;

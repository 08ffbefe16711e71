import {useSession} from '@/modules/core/session/SessionContext';

/** Keeps what the store's country is offered: a field may name one country or several, and without it all have it. */
export function useFilterListByCountryId<Item, Field extends keyof Item>(list: Item[], field: Field) {
  const {countryId} = useSession().store;

  return list.filter((item) => {
    const countries: unknown = item[field];
    if (Array.isArray(countries)) return countries.includes(countryId);
    return typeof countries !== 'number' || countries === countryId;
  });
}

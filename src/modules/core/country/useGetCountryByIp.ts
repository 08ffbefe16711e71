import {useQuery} from '@tanstack/react-query';
import {identity} from '@/platform/identity';

export function useGetCountryByIp() {
  return useQuery({
    queryKey: ['country-by-ip'],
    async queryFn() {
      // The first screen shouldn't wait for the request client.
      const {countryRepository, getCountryByIp} = await import('./countryRepository');
      return getCountryByIp(countryRepository)();
    },
    enabled: !identity.currentAccount(),
    retry: false,
  });
}

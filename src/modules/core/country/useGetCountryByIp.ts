import {useQuery} from '@tanstack/react-query';
import {identity} from '@/platform/identity';
import {countryRepository, getCountryByIp} from './countryRepository';

export function useGetCountryByIp() {
  return useQuery({
    queryKey: ['country-by-ip'],
    queryFn: getCountryByIp(countryRepository),
    enabled: !identity.currentAccount(),
    retry: false,
  });
}

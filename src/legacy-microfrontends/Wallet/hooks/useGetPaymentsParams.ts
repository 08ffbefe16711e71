import {createServiceHook} from '../services/createServiceHook';

export const useGetPaymentsParams = createServiceHook(async ({api}) => (await api.payments.get('parameters')).data, {
  autoDataDiscovery: false,
});

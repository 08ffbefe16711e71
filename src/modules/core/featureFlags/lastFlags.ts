import {queryClient} from '@/modules/core/query/queryClient';

/** Flag name to on or off; nothing for named variants and for flags that the service has never told. */
export type KnownFlags = Partial<Record<string, boolean>>;

const FAMILY = 'feature-flags';

// The next start needs them, however long ago they were told.
queryClient.setQueryDefaults([FAMILY], {gcTime: Infinity});

/** The last answers of the service stay on the device, for as long as it is silent. */
export const lastFlags = {
  keyOf: (trafficKey?: string) => [FAMILY, trafficKey] as const,
  read: (trafficKey: string) => queryClient.getQueryData<KnownFlags>(lastFlags.keyOf(trafficKey)) ?? {},
  keep(trafficKey: string, flags: KnownFlags) {
    queryClient.setQueryData<KnownFlags>(lastFlags.keyOf(trafficKey), (last) => ({...last, ...flags}));
  },
};

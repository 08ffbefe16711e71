import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {queryClient} from '@/modules/core/query/queryClient';
import {links} from '@/platform/links';

type Operations = Record<string, Record<string, (...params: any[]) => unknown>>;

/** All that a companion page may ask of the app. */
export const getPageOperations = (navigation: AppNavigation): Operations => ({
  navigation: {
    navigate: (name, params) => navigation.navigate(name, params),
    goBack: () => navigation.goBack(),
  },
  queryClient: {
    invalidateQueries: (filters) => queryClient.invalidateQueries(filters),
  },
  linking: {
    openURL: (link) => links.open(link),
  },
  singular: {
    sendEvent: (name, params) =>
      new EventBuilder().name(name).params(params).operator('SingularEvents').addOperator().build(),
  },
});

export interface PageMessage {
  type?: unknown;
  method?: unknown;
  params?: unknown;
}

/** Anything that isn't listed is ignored, and so is a failure: the page waits for no answer. */
export async function runPageOperation(operations: Operations, {type, method, params}: PageMessage) {
  const group = getOwn(operations, type);
  const operation = group && getOwn(group, method);
  try {
    await operation?.(...(Array.isArray(params) ? params : []));
  } catch {
    // Nobody is there to be told.
  }
}

const getOwn = <Value>(record: Record<string, Value>, name: unknown) =>
  typeof name === 'string' && Object.hasOwn(record, name) ? record[name] : undefined;

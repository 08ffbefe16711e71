import {useSession} from '@/modules/core/session/SessionContext';
import {Consumer} from './renderer';
import type {ConsumerProps} from './ServerView';

/** A view of the back end for whoever is signed in, about the store that is open. */
export function StoreView(props: Omit<ConsumerProps, 'userId' | 'storeId'>) {
  const {user, store} = useSession();
  return <Consumer userId={user?.id} storeId={store?.id} {...props} />;
}

import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {MissingRight} from '@/modules/core/design/states/MissingRight';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {EditStoreForm} from './EditStoreForm';
import {useStore} from './useStore';

/** Changes the data of a store: the one the user is in, unless another is named. */
export function EditStore({route}: ScreenProps<'EditStore'>) {
  const {store: current, isPermissionGranted} = useSession();
  const storeId = route.params?.storeId ?? current.id;
  const {store, isLoading, refetch} = useStore(storeId);

  // A link leads here, too.
  if (storeId === current.id && !isPermissionGranted(PERMISSIONS.SHOW_BUSINESS_INFO)) {
    return <MissingRight />;
  }
  if (isLoading) return <LoadingSpinner />;
  if (!store) return <GenericError onPress={refetch} />;
  return <EditStoreForm store={store} />;
}

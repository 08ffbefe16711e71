import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from './GenericError';
import {LoadingSpinner} from './LoadingSpinner';
import {Offline} from './Offline';

interface LoadStatusProps {
  isError: boolean;
  refetch: () => void;
}

/** Stands in place of what isn't there yet, and says how its loading goes. */
export function LoadStatus({isError, refetch}: LoadStatusProps) {
  const {isConnected} = useInternetConnection();

  if (!isConnected) return <Offline onPress={refetch} />;
  return isError ? <GenericError onPress={refetch} /> : <LoadingSpinner />;
}

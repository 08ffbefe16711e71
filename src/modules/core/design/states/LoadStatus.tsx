import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from './GenericError';
import {LoadingSpinner} from './LoadingSpinner';
import {Offline} from './Offline';

interface LoadStatusProps {
  isError: boolean;
  refetch: () => void;
  /** False where the page has margins already. */
  withPadding?: boolean;
}

/** Stands in place of what isn't there yet, and says how its loading goes. */
export function LoadStatus({isError, refetch, withPadding}: LoadStatusProps) {
  const {isConnected} = useInternetConnection();

  if (!isConnected) return <Offline onPress={refetch} withPadding={withPadding} />;
  return isError ? <GenericError onPress={refetch} withPadding={withPadding} /> : <LoadingSpinner />;
}

import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

interface NoAlertsProps {
  /** The list has come, and is empty. */
  isLoaded: boolean;
  onRetry: () => void;
}

export function NoAlerts({isLoaded, onRetry}: NoAlertsProps) {
  const {inBox} = useLanguageContext();
  const {isConnected} = useInternetConnection();

  if (!isLoaded) return isConnected ? <GenericError onPress={onRetry} /> : <Offline onPress={onRetry} />;
  return (
    <EmptyState
      imageSource="core.notification"
      title={inBox.emptyStateTitle}
      subtitle={inBox.emptyStateSubtitle}
      testID="alert-inbox-empty-state"
    />
  );
}

import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

interface NoAlertsProps {
  /** The list has come, and is empty. */
  isLoaded: boolean;
  onRetry: () => void;
}

export function NoAlerts({isLoaded, onRetry}: NoAlertsProps) {
  const {inBox} = useLanguageContext();

  if (!isLoaded) return <LoadStatus isError refetch={onRetry} />;
  return (
    <EmptyState
      imageSource="core.notification"
      title={inBox.emptyStateTitle}
      subtitle={inBox.emptyStateSubtitle}
      testID="alert-inbox-empty-state"
    />
  );
}

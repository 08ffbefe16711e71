import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';

interface Action {
  /** The key of the card. */
  actionIdentifier?: string;
  offlineSupport?: boolean;
}

/** Whether a card of the Home tab can't be used now: without a connection, or without the right. */
export function useDisabledAction({actionIdentifier, offlineSupport = false}: Action) {
  const {isConnected} = useInternetConnection();
  const {isAllowedCreateSale, isAllowedCreateDebt} = useCheckAllowedActions();

  const isAllowed = () => {
    switch (actionIdentifier) {
      case 'sale':
      case 'create_sell':
        return isAllowedCreateSale;
      case 'expense':
        return isAllowedCreateDebt;
      default:
        return true;
    }
  };

  return {disabled: (!isConnected && !offlineSupport) || !isAllowed()};
}

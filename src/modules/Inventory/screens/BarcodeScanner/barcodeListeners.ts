import type {EventArg, NavigationAction} from '@react-navigation/native';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {findPreviousRoute} from '@/modules/Inventory/utils/findPreviousRoute';

type RemoveEvent = EventArg<'beforeRemove', true, {action: NavigationAction}>;

export const barcodeListeners = ({navigation}: {navigation: AppNavigation}) => ({
  /** Reports a scanner that was left without a code. */
  beforeRemove({data, defaultPrevented}: RemoveEvent) {
    if (defaultPrevented || data.action.type !== 'GO_BACK') return;
    const isForProduct = findPreviousRoute(navigation.getState())?.name === 'CreateProductPage';
    new EventBuilder()
      .name(EventNames.AppTransactionScannerCompleted)
      .params({trx_type: isForProduct ? 'product' : undefined, option: 'cancel'})
      .operator('AmplitudeEvents')
      .operator('BrazeEvents')
      .addOperator()
      .build();
  },
});

/*
 * Opens the sheet for a new sale and the page for a new expense, by a press or, for sales, also by
 * a request left in storage. On focus, a user who can sell takes the stored request for this
 * origin, and one that is found opens the same sheet as the button. The origin decides which
 * request is read, what origin the sale sheet is given, and on which tab an expense starts.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {Button, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useCallback} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useOnReturn} from '@/modules/core/navigation/useOnReturn';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS, type StorageKey} from '@/modules/core/storage/storageKeys';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsRefresh} from '@/modules/Employees/hooks/usePermissionsRefresh';
import {SALE_NAVIGATION_ORIGINS, type SaleNavigationOrigin} from '@/modules/Movements/hooks/useSaleNavigation';
import {ENewExpenseType} from '@/modules/Transactions/transactionEnumerations';

/** The buttons for a new sale and a new expense, which float over the end of a list. */
export function MovementsActions({origin = SALE_NAVIGATION_ORIGINS.BALANCE}: {origin?: SaleNavigationOrigin}) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.movement'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {isConnected} = useInternetConnection();
  const {isAllowedCreateSale, isAllowedCreateDebt} = useCheckAllowedActions();
  const {permissionsRefresh} = usePermissionsRefresh();
  // Gates the button and the stored request alike, so a request cannot open a sale that the button
  // would refuse.
  const canSell = isAllowedCreateSale && isConnected;
  const isForDebts = origin === SALE_NAVIGATION_ORIGINS.DEBT;

  // Memoized because the focus effect depends on it: a new function on each render would read the
  // storage each time.
  const openNewSale = useCallback(
    () => navigation.navigate('NewSaleBottomSheet', {origin, redirectClosePath: 'Balance'}),
    [navigation, origin],
  );

  const openNewExpense = () => {
    // Has to come before the navigation, or the expense would begin with the contact of an earlier
    // transaction.
    transactionStore.getState().resetState();
    const {DEBT, PAID} = ENewExpenseType;
    navigation.navigate('TransactionNewExpense', {tabId: isForDebts ? DEBT : PAID});
  };

  // The owner may have allowed it meanwhile.
  useOnReturn(() => void (isAllowedCreateSale || permissionsRefresh()));

  useFocusEffect(
    useCallback(() => {
      // The request is left in storage, not dropped. Once permission or connection arrives,
      // canSell changes and the effect runs again while the screen has focus.
      if (!canSell) return;
      const {newCreditSaleRequest, newSaleRequest} = STORAGE_KEYS;
      const request = takeNewSaleRequest(isForDebts ? newCreditSaleRequest : newSaleRequest);
      // A storage failure counts as no request; without the second handler it would be an
      // unhandled rejection.
      request.then(
        (isRequested) => isRequested && openNewSale(),
        () => {},
      );
    }, [canSell, isForDebts, openNewSale]),
  );

  // The row spans the full width over the list; with box-none, touches beside the buttons reach
  // what lies below.
  return (
    <View style={style.row} pointerEvents="box-none">
      <Button
        useNunito
        type="success"
        size="s"
        useRadius
        icon="RoundedAdd"
        iconPosition="Left"
        iconWidth={18}
        iconHeight={18}
        Label={t('newSale')}
        disabled={!canSell}
        onPress={openNewSale}
        containerStyle={style.button}
        dataTestId="new-sale-action-button"
      />
      <Button
        useNunito
        type="danger"
        size="s"
        useRadius
        icon="RoundedMinus"
        iconPosition="Left"
        iconWidth={18}
        iconHeight={18}
        Label={t('newExpense')}
        disabled={!isAllowedCreateDebt || !isConnected}
        onPress={openNewExpense}
        containerStyle={style.button}
        dataTestId="new-expense-action-button"
      />
    </View>
  );
}

/** Whether the card terminal's page has asked for a new sale; each request counts once. */
async function takeNewSaleRequest(key: StorageKey) {
  const request = await jsonStorage.getItem<{openModal?: boolean}>(key);
  if (request?.openModal !== true) return false;
  // Removed before the sale opens, so that coming back to the screen does not open another. If
  // removing fails, the promise rejects and no sale opens.
  await jsonStorage.removeItem(key);
  return true;
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      zIndex: 1,
      bottom: spacing.m,
      width: '100%',
      flexDirection: 'row',
      // One above the other when the texts are enlarged.
      flexWrap: 'wrap',
      justifyContent: 'space-evenly',
      rowGap: spacing.xs,
    },
    button: {width: 'auto', minWidth: resPx(168), paddingHorizontal: spacing.s},
  });

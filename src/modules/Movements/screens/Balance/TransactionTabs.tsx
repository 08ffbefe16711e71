import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {Alert, LinearTabBar, resPx} from 'native-ui-kit';
import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {actionsFirst} from '@/modules/core/design/Layout';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {useAsyncStorage} from '@/modules/core/storage/useAsyncStorage';
import {MovementsActions} from '@/modules/Movements/components/MovementsActions';
import {AuxiliaryTooltipWrapper} from '@/modules/Onboarding/components/AuxiliaryTooltipWrapper';
import {Expense} from './Expense';
import {Income} from './Income';
import {Pager} from './Pager';
import {TransactionTap} from './TransactionTap';
import {useGetPaginatedExpenses} from './useGetPaginatedExpenses';
import {useGetPaginatedIncomes} from './useGetPaginatedIncomes';
import {useOpenExpense} from './useOpenExpense';
import {useOpenSale} from './useOpenSale';
import {useRoleNotice} from './useRoleNotice';

const SETTLING_TIME = 100;

/** The sales and the expenses of the chosen days, side by side. */
export function TransactionTabs() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {selectedTabIndex, selectTab, arrivals} = useSelectedTab();
  const {searchText: search} = useGlobalSearch();
  const {alertLabel, showAlertLabel, onCloseAlert} = useRoleNotice();
  const incomes = useGetPaginatedIncomes(search);
  const expenses = useGetPaginatedExpenses(search);
  const openSale = useOpenSale();
  const openExpense = useOpenExpense();
  const {isConnected} = useInternetConnection();
  const isIncomeShown = selectedTabIndex === '0';
  const {isLoading, isError, transactions, hasMore} = isIncomeShown ? incomes : expenses;

  const header =
    showAlertLabel && alertLabel ? (
      <Alert
        type="info"
        iconName="InfoIcon"
        closeIcon="RoundedCloseIcon"
        showBorderWidth={false}
        isQuiet
        label={alertLabel}
        onPressClose={onCloseAlert}
      />
    ) : null;
  const shared = {search, header, arrivals};

  return (
    <>
      <LinearTabBar
        fontSize="s"
        tabs={[
          {id: '0', title: t('sale')},
          {id: '1', title: t('expense')},
        ]}
        selectedTabIndex={selectedTabIndex}
        onPress={selectTab}
      />
      <SpokenMatches
        key={selectedTabIndex}
        search={search}
        count={isLoading || isError ? undefined : transactions.length}
        hasMore={hasMore}
      />
      <View style={styles.lists}>
        {isConnected && !isLoading && !isError && <Actions />}
        {/* The notice would push rows down that are there before it. */}
        {showAlertLabel !== undefined && (
          <Pager shownPage={isIncomeShown ? 0 : 1}>
            <TransactionTap {...shared} Row={Income} onOpen={openSale} movements={incomes} />
            <TransactionTap {...shared} Row={Expense} onOpen={openExpense} movements={expenses} />
          </Pager>
        )}
      </View>
    </>
  );
}

/** They serve both lists and stay where they are while one slides in, or a press at that moment would miss them. */
function Actions() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.movement'});
  const {setValue} = useAsyncStorage();

  return (
    <View style={styles.actions}>
      <AuxiliaryTooltipWrapper
        taskType={['create_sale', 'create_expense']}
        text={t('onboardingTooltip')}
        arrowPosition="center"
        topAdjustment={resPx(-54)}
        // The balance card has a hint of its own, which comes after this one.
        onHide={() => setValue(STORAGE_KEYS.walkthroughShown, true)}
      >
        <MovementsActions />
      </AuxiliaryTooltipWrapper>
    </View>
  );
}

/** The user's choice, or that of the link or screen that opened this one, which holds once. */
function useSelectedTab() {
  const navigation = useNavigation<NavigationProp<Screens, 'Balance'>>();
  const {params} = useRoute<RouteProp<Screens, 'Balance'>>();
  const tabId = params?.tabId;
  const [selectedTabIndex, setSelectedTabIndex] = useState('0');
  const [arrivals, setArrivals] = useState(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Also behind the sheet that tells of a new sale.
  useEffect(() => {
    if (!tabId) return;
    // Used up at once: somebody who is quick may press a tab or leave before it is shown.
    navigation.setParams({tabId: undefined});
    settling.current = setTimeout(() => {
      setSelectedTabIndex(tabId === '1' ? '1' : '0');
      setArrivals((count) => count + 1);
    }, SETTLING_TIME);
  }, [tabId, navigation]);

  const selectTab = (index: string) => {
    clearTimeout(settling.current);
    setSelectedTabIndex(index);
  };

  return {selectedTabIndex, selectTab, arrivals};
}

const styles = StyleSheet.create({
  lists: {flex: 1, ...actionsFirst},
  actions: {zIndex: 1},
});

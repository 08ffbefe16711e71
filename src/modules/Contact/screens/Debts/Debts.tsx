/*
 * Shows what is receivable and what is payable as two tabs. The open tab is not local state: it is
 * written to the route's params and read back through useActiveTab, which the lists use too. A tab
 * change thus travels through navigation before TabView gets its new index.
 */
import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {DebtTabs} from '@/modules/Contact/types';
import {TabView} from '@/modules/core/design/tabs/TabView';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {DebtsPayable} from './DebtsPayable';
import {DebtsReceivable} from './DebtsReceivable';
import {useActiveTab} from './useActiveTab';

/**
 * The position in this array is the tab's index, both for reading and for writing. It must keep
 * the order of the routes below, or a press would open the other tab.
 */
const TABS = [DebtTabs.debtsReceivable, DebtTabs.debtsPayable] as const;
const FAMILIES = ['debts-group-by-contact', 'balance-debts'] as const;

/** What clients owe the store, and what the store owes its suppliers. */
export function Debts() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation<NavigationProp<Screens, 'Debts'>>();
  const activeTab = useActiveTab();
  useRefreshOnReturn(FAMILIES);

  // Clears the search in the same update as the tab, so words typed for clients are not applied to
  // suppliers. setParams merges, so other params stay as they are.
  const openTab = (index: number) =>
    navigation.setParams({activeTab: TABS[index], topbarSearch: '', searchEnabled: false});

  return (
    <View style={style.screen}>
      <TabView
        index={TABS.indexOf(activeTab)}
        routes={[
          {key: DebtTabs.debtsReceivable, title: t('debtsReceivable')},
          {key: DebtTabs.debtsPayable, title: t('debtsPayable')},
        ]}
        renderScene={({route: {key}}) => (key === DebtTabs.debtsReceivable ? <DebtsReceivable /> : <DebtsPayable />)}
        onIndexChange={openTab}
      />
    </View>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({screen: {flex: 1, backgroundColor: colors.neutrals.gray_100}});

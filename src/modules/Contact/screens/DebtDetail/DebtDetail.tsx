/*
 * Draws two tabs for one contact, debts first and payments second, both rendered by DebtDetailTab
 * with a different tabType. The open tab is local state, so a new mount starts at index 0, the
 * debts. The contact is not passed down: the tabs find it through the route.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TabView} from '@/modules/core/design/tabs/TabView';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {DebtDetailTab} from './DebtDetailTab';
import {TabType} from './TabType';

/**
 * Names of the cached data handed to useRefreshOnReturn; kept at module level so that each render
 * passes the same array.
 */
const FAMILIES = ['balance-debts-by-contact', 'debts-by-contact', 'payments-by-contact'] as const;

/** What one contact owes the store, or is owed, and what was paid of it. */
export function DebtDetail() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const [index, setIndex] = useState(0);
  useRefreshOnReturn(FAMILIES);

  return (
    <View style={style.screen}>
      <TabView
        index={index}
        routes={[
          {key: TabType.DEBT, title: t('debts')},
          {key: TabType.INCOME, title: t('payments')},
        ]}
        renderScene={({route: {key}}) => <DebtDetailTab tabType={key === TabType.DEBT ? key : TabType.INCOME} />}
        onIndexChange={setIndex}
      />
    </View>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({screen: {flex: 1, backgroundColor: colors.neutrals.gray_100}});

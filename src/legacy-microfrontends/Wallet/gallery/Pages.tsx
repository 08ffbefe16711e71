/*
 * Draws page-level wallet components with fixed props, grouped under titled sections. One sample
 * set holds no state and hands its bars a shared press handler that does nothing. The other mounts
 * a working tab navigator, whose state reaches the custom tab bar through the tabBar render prop.
 * It brings its own NavigationContainer, so it belongs outside any other container.
 */
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {Box} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';
import {colors} from '../components/foundations/tokens';
import {Question, Reload} from '../components/icons/Interface';
import {BalanceReceivable} from '../components/page/BalanceReceivable';
import {ContentHolder, ContentHolderDetail} from '../components/page/ContentHolder';
import {TabNavigator} from '../components/page/TabNavigator';
import {TopBar} from '../components/page/TopBar';
import {HelpButton} from '../components/support/HelpButton';
import {HelpWhatsappFooter} from '../components/support/HelpWhatsappFooter';
import {Section} from './Section';

/**
 * The cast lets a partial value pass for the whole context. Only country.name is set, so a
 * component below this provider that reads another field gets undefined.
 */
const inColombia = {country: {name: 'Colombia'}} as GlobalContextValue;

const press = () => {};
const help = {Icon: Question, 'aria-label': 'Ayuda', onPress: press};
const reload = {Icon: Reload, 'aria-label': 'Recargar', onPress: press};

export function PageSamples() {
  // The two balances cover cents together with pending money, and a negative amount of 14 digits
  // that strains the width.
  return (
    <>
      <Section title="TopBar">
        <TopBar.Internal title="Mi Dinero" onBackPress={press} />
        <TopBar.Internal title="Detalle de consignación" onBackPress={press} actionEnd={help} />
        <TopBar.Internal title="Detalle de la transacción" onBackPress={press} actionStart={reload} actionEnd={help} />
      </Section>
      <Section title="ContentHolder and ContentHolderDetail">
        <Box row height={90} style={{gap: 12}}>
          <ContentHolder />
          <ContentHolderDetail />
        </Box>
      </Section>
      <Section title="BalanceReceivable">
        <BalanceReceivable amount={1234567.89} hasMoneyPending />
        <BalanceReceivable amount={-98765432109876} />
      </Section>
      <Section title="HelpButton and HelpWhatsappFooter">
        <GlobalContext value={inColombia}>
          <HelpButton />
        </GlobalContext>
        <HelpWhatsappFooter helpText="¿Tienes dudas con tu datáfono? Escríbenos y te ayudamos." />
      </Section>
    </>
  );
}

/**
 * Made once, outside render: a navigator created in a component would be a new type each time, and
 * React would remount the screens and lose the selected tab.
 */
const Tab = createMaterialTopTabNavigator();

const Transactions = () => <Text padding="m">Transacciones</Text>;
const QuickPayouts = () => <Text padding="m">Envíos rápidos</Text>;

export function TabSamples() {
  // TOTAL_TABS is written by hand and agrees with the two Tab.Screen entries, so change them
  // together. The fixed height gives the tab pages, which fill their parent, a space to fill.
  return (
    <Box height={160} padding="m" background="neutrals.white">
      <NavigationContainer>
        <Tab.Navigator
          tabBar={(props) => <TabNavigator {...props} TOTAL_TABS={2} />}
          screenOptions={{tabBarScrollEnabled: true, tabBarActiveTintColor: colors.neutrals[900]}}
        >
          <Tab.Screen name="wallet-transactions" component={Transactions} options={{title: 'Transacciones'}} />
          <Tab.Screen name="wallet-quick-disbursement" component={QuickPayouts} options={{title: 'Envíos rápidos'}} />
        </Tab.Navigator>
      </NavigationContainer>
    </Box>
  );
}

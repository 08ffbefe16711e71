import {createStackNavigator} from '@react-navigation/stack';
import {GlobalHeader} from '@/modules/core/design/GlobalHeader';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {WalletParamList} from './routes';

const Stack = createStackNavigator<WalletParamList>();

const screens: {name: keyof WalletParamList; component: React.ComponentType; title?: string}[] = [
  {name: 'wallet-load-store', component: placeholderScreen('wallet-load-store')},
  {name: 'vp-wallet-first', component: placeholderScreen('vp-wallet-first')},
  {name: 'vp-wallet-second', component: placeholderScreen('vp-wallet-second')},
  {name: 'vp-wallet-final', component: placeholderScreen('vp-wallet-final')},
  {name: 'wallet-home', component: placeholderScreen('wallet-home'), title: 'Mi Dinero'},
  {name: 'see-more-screen', component: placeholderScreen('see-more-screen'), title: 'Más opciones'},
  {name: 'consignment-history', component: placeholderScreen('consignment-history'), title: 'Consignaciones'},
  {name: 'transaction-detail', component: placeholderScreen('transaction-detail'), title: 'Detalle de la transacción'},
  {
    name: 'negative-entry-detail',
    component: placeholderScreen('negative-entry-detail'),
    title: 'Detalle de la transacción',
  },
  {name: 'disbursement-detail', component: placeholderScreen('disbursement-detail'), title: 'Detalle de consignación'},
  {name: 'pos-webview', component: placeholderScreen('pos-webview'), title: 'Solicita tu datáfono'},
  {name: 'credit-webview', component: placeholderScreen('credit-webview'), title: 'Solicita tu crédito'},
  {name: 'credit-application', component: placeholderScreen('credit-application'), title: 'Solicita tu crédito'},
  {name: 'bank-information', component: placeholderScreen('bank-information'), title: 'Cuenta bancaria'},
  {name: 'edit-bank-information', component: placeholderScreen('edit-bank-information'), title: 'Cuenta bancaria'},
  {name: 'information-mpos', component: placeholderScreen('information-mpos'), title: 'Credencial datáfono'},
  {name: 'money-flow', component: placeholderScreen('money-flow'), title: 'Recargar bolsa'},
  {name: 'verify-disbursement', component: placeholderScreen('verify-disbursement'), title: 'Confirmar envío a cuenta'},
  {
    name: 'disbursement_on_demand_detail',
    component: placeholderScreen('disbursement_on_demand_detail'),
    title: 'Detalle del envío',
  },
];

export function MainNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="wallet-load-store"
      screenOptions={{header: ({options}) => <GlobalHeader isSimpleHeader title={options.title} />}}
    >
      {screens.map(({name, component, title = ''}) => (
        <Stack.Screen key={name} name={name} component={component} options={{title}} />
      ))}
    </Stack.Navigator>
  );
}

/*
 * Declares the wallet's screens as one stack, which starts at the loading screen. Each screen is
 * drawn inside a ScreenBoundary that carries its route name, and the walkthrough provider
 * surrounds the whole stack. Small functions below the component build the headers: a plain title
 * bar, one with help, or the see-through parts of the introduction. Some screens also send an
 * event when they gain focus.
 */
import type {StackNavigationOptions} from '@react-navigation/stack';
import type {ReactNode} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {createPageStack, FULL_PAGE} from '@/modules/core/navigation/createPageStack';
import {ScreenBoundary} from '@/modules/core/navigation/ScreenBoundary';
import {colors} from './components/foundations/tokens';
import {EVENT_NAME, eventHandler} from './events';
import {BackButton} from './header/BackButton';
import {COMMON_ROUTE_OPTIONS, VALUE_PROP_ROUTE_OPTIONS} from './header/routeOptions';
import {WalletTopBar} from './header/WalletTopBar';
import {FinishControl} from './introduction/FinishControl';
import {LoadingLoad} from './introduction/LoadingLoad';
import {VPFinalSection, VPFirstSection, VPSecondSection} from './introduction/sections';
import {useOpenAppHome} from './introduction/useOpenAppHome';
import {ROUTES, type WalletParamList} from './routes';
import {BankInformationLoad} from './screens/BankInformationLoad';
import {ConsignmentHistoryLoad} from './screens/ConsignmentHistory/ConsignmentHistoryLoad';
import {CreditApplication} from './screens/CreditApplication';
import {CreditWebViewLoad} from './screens/CreditWebViewLoad';
import {DisbursementDetailLoad} from './screens/DisbursementDetailLoad';
import {DisbursementOnDemandDetailLoad} from './screens/DisbursementOnDemandDetailLoad';
import {EditBankInformationLoad} from './screens/EditBankInformationLoad';
import {HomeLoad} from './screens/Home/HomeLoad';
import {InformationMposLoad} from './screens/InformationMposLoad';
import {Moneyflow} from './screens/Moneyflow';
import {NegativeEntryDetailLoad} from './screens/NegativeEntryDetailLoad';
import {POSWebViewLoad} from './screens/POSWebView/POSWebViewLoad';
import {SeeMoreOptionsLoad} from './screens/SeeMoreOptionsLoad';
import {TransactionDetailLoad} from './screens/TransactionDetailLoad';
import {VerifyDisbursementLoad} from './screens/VerifyDisbursementLoad';
import {useTopInset} from './utils/useTopInset';
import {WalkthroughProvider} from './walkthrough/WalkthroughProvider';

/**
 * Made once, outside the component. A stack created while drawing would be a new component type
 * each time, and its screens would lose their state. WalletParamList ties the route names to their
 * parameters.
 */
const Stack = createPageStack<WalletParamList>();

const {WALLET_PAYOUTS_HISTORY, WALLET_TRX_DETAIL_STARTED} = EVENT_NAME;

/** The screens named `…Load` draw views that the back end sends. Their texts are in `local-backend/wallet/views`. */
export function MainNavigator() {
  // Goes to the stack as the space its own header leaves for the status bar. Screens that use
  // titled or withHelp draw WalletTopBar instead and do not pass it this value.
  const headerStatusBarHeight = useTopInset();
  // A phone's navigation bar would lie over the buttons at the foot of a page.
  const {bottom: paddingBottom} = useSafeAreaInsets();
  // The first page of the introduction has no earlier one to return to, so its back button calls
  // this. It comes from a hook and is therefore fetched here, not inside an options function.
  const openAppHome = useOpenAppHome();

  // A screen's options are merged over screenOptions key by key, so a cardStyle of its own
  // replaces the shared one whole, bottom padding and background included. In the introduction,
  // popTo names the page to return to: from the final page to the second, from the second to the
  // first. Unlike goBack, it reaches that page even if it is not in the stack yet.
  return (
    <WalkthroughProvider>
      <Stack.Navigator
        initialRouteName={ROUTES.LOAD_STORE}
        screenOptions={{headerStatusBarHeight, cardStyle: {paddingBottom, backgroundColor: colors.neutrals.white}}}
        screenLayout={({route, children}) => <ScreenBoundary name={route.name}>{children}</ScreenBoundary>}
      >
        <Stack.Screen name="wallet-load-store" component={LoadingLoad} options={{headerShown: false}} />
        <Stack.Screen
          name="vp-wallet-first"
          component={VPFirstSection}
          options={introduction(openAppHome, <FinishControl showsProgress />)}
        />
        <Stack.Screen
          name="vp-wallet-second"
          component={VPSecondSection}
          options={({navigation}) =>
            introduction(() => navigation.popTo(ROUTES.VALUE_PROP_WALLET_FIRST_SECTION), <FinishControl />)
          }
        />
        <Stack.Screen
          name="vp-wallet-final"
          component={VPFinalSection}
          options={({navigation}) => introduction(() => navigation.popTo(ROUTES.VALUE_PROP_WALLET_SECOND_SECTION))}
        />
        <Stack.Screen name="wallet-home" component={HomeLoad} options={withHelp('Mi Dinero')} />
        <Stack.Screen name="see-more-screen" component={SeeMoreOptionsLoad} options={withHelp('Más opciones')} />
        <Stack.Screen
          name="consignment-history"
          component={ConsignmentHistoryLoad}
          options={withHelp('Consignaciones')}
          listeners={{focus: () => track(WALLET_PAYOUTS_HISTORY)}}
        />
        <Stack.Screen
          name="transaction-detail"
          component={TransactionDetailLoad}
          options={titled('Detalle de la transacción')}
          listeners={{focus: () => track(WALLET_TRX_DETAIL_STARTED)}}
        />
        <Stack.Screen
          name="negative-entry-detail"
          component={NegativeEntryDetailLoad}
          options={titled('Detalle de la transacción')}
          listeners={{focus: () => track(WALLET_TRX_DETAIL_STARTED)}}
        />
        <Stack.Screen
          name="disbursement-detail"
          component={DisbursementDetailLoad}
          options={withHelp('Detalle de consignación')}
        />
        <Stack.Screen
          name="pos-webview"
          component={POSWebViewLoad}
          options={({navigation}) => ({
            ...COMMON_ROUTE_OPTIONS,
            title: 'Solicita tu datáfono',
            // This screen sets its title and back button as separate header options, whereas
            // titled and withHelp replace the header altogether.
            headerLeft: () => <BackButton onPress={navigation.goBack} />,
          })}
        />
        <Stack.Screen name="credit-webview" component={CreditWebViewLoad} options={titled('Solicita tu crédito')} />
        <Stack.Screen name="credit-application" component={CreditApplication} options={titled('Solicita tu crédito')} />
        <Stack.Screen name="bank-information" component={BankInformationLoad} options={withHelp('Cuenta bancaria')} />
        <Stack.Screen
          name="edit-bank-information"
          component={EditBankInformationLoad}
          options={withHelp('Cuenta bancaria')}
        />
        <Stack.Screen
          name="information-mpos"
          component={InformationMposLoad}
          options={withHelp('Credencial datáfono')}
        />
        <Stack.Screen name="money-flow" component={Moneyflow} options={withHelp('Recargar bolsa')} />
        <Stack.Screen
          name="verify-disbursement"
          component={VerifyDisbursementLoad}
          options={withHelp('Confirmar envío a cuenta')}
        />
        <Stack.Screen
          name="disbursement_on_demand_detail"
          component={DisbursementOnDemandDetailLoad}
          options={withHelp('Detalle del envío')}
        />
      </Stack.Navigator>
    </WalkthroughProvider>
  );
}

/**
 * Sends one event to both analytics targets. The screens call it on focus, so it is sent again
 * when the user comes back to a screen from one opened on top of it. Both transaction detail
 * screens send the same event name, which therefore does not tell them apart.
 */
const track = (eventName: string) => eventHandler(['amplitude', 'braze'], eventName);

/**
 * A header function takes the place of the stack's header, so options such as headerLeft have no
 * effect on screens that use this.
 */
const titled = (title: string): StackNavigationOptions => ({header: () => <WalletTopBar title={title} />});

/**
 * Differs from titled only in the hasHelp flag.
 */
const withHelp = (title: string): StackNavigationOptions => ({header: () => <WalletTopBar hasHelp title={title} />});

/**
 * Builds the options of an introduction page. The caller supplies goBack because each page returns
 * somewhere else. Without finish, as on the final page, the right side of the header stays empty.
 * The shared options are spread first, so the keys below win over them.
 */
const introduction = (goBack: () => void, finish?: ReactNode): StackNavigationOptions => ({
  ...VALUE_PROP_ROUTE_OPTIONS,
  // Its colour reaches down to the edge.
  cardStyle: FULL_PAGE,
  // Without this function the header would fall back on the title or the route's name.
  headerTitle: () => null,
  headerLeft: () => <BackButton isCircled onPress={goBack} />,
  headerRight: () => finish,
});

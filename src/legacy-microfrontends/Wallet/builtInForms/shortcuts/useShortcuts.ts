/*
 * Defines the wallet's shortcuts once, with label, icon and action, for the home row and the page
 * of further options. Callers spread an entry into `ShortcutButton` and add visibility, width and
 * alert themselves, so the keys must match that component's props.
 */
import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Bank, BagMoneyFlow, Money, More, POS, Rewards} from '../../components/icons/Interface';
import {useGlobalContext} from '../../context/GlobalContext';
import {EVENT_NAME, eventHandler} from '../../events';
import {ROUTES, type WalletNavigation} from '../../routes';

const {
  WALELT_BANKINFO_SELECTED,
  WALLET_POS_INFO_SELECTED,
  WALLET_MORE_OPTIONS_SELECTED,
  WALLET_MONEYFLOW_STARTED,
  GAMIFICATION_WALLET_ENTERED,
} = EVENT_NAME;

const record = (eventName: string) => eventHandler(['amplitude', 'braze'], eventName);

/** The ways from the home into the rest of the wallet. */
export function useShortcuts() {
  // Both calls return the same navigation object; the two types differ in the routes they let
  // through, as `GAMIFICATION` belongs to the app and not to the wallet.
  const wallet = useNavigation<WalletNavigation>();
  const app = useNavigation<AppNavigation>();
  const {sharedServices, sharedLocals, sharedActions, sharedModals} = useGlobalContext();
  const {error} = sharedServices.pos;
  // True when the terminal request failed with a message containing `code 404` and no device is
  // known locally. Other failures, such as a timeout, give false and keep the terminal shortcut.
  // The test relies on the wording of the message.
  const hasNoTerminal = error instanceof Error && error.message.includes('code 404') && !sharedLocals.hasPOSDevice;

  return {
    hasNoTerminal,
    account: {
      label: 'Cuenta bancaria',
      Icon: Bank,
      onPress() {
        wallet.navigate(ROUTES.BANK_INFORMATION);
        record(WALELT_BANKINFO_SELECTED);
      },
    },
    terminal: {
      label: 'Credencial datáfono',
      Icon: POS,
      onPress() {
        wallet.navigate(ROUTES.INFORMATION_MPOS);
        record(WALLET_POS_INFO_SELECTED);
      },
    },
    rewards: {
      label: 'Recompensas',
      Icon: Rewards,
      onPress() {
        app.navigate('GAMIFICATION');
        record(GAMIFICATION_WALLET_ENTERED);
      },
    },
    credit: {label: 'Solicita un crédito', Icon: Money, onPress: sharedActions.openCreditApplicationDrawer},
    recharge: {
      label: 'Recarga de bolsa',
      Icon: BagMoneyFlow,
      onPress() {
        // Recorded before the branch, so the event counts both those who enter the service and
        // those who are first asked to activate it.
        record(WALLET_MONEYFLOW_STARTED);
        if (sharedLocals.hasActiveMoneyFlowService) wallet.navigate(ROUTES.MONEY_FLOW);
        else void sharedModals.rechargeBagActivation.open();
      },
    },
    more: {
      label: 'Más opciones',
      Icon: More,
      onPress() {
        wallet.navigate(ROUTES.SEE_MORE_SCREEN);
        record(WALLET_MORE_OPTIONS_SELECTED);
      },
    },
  };
}

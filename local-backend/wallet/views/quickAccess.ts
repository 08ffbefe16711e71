import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import type {ViewAction} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {listRecharges} from '../recharges';
import {act, icon, node, open, run, track, type Props} from './nodes';
import type {ViewContext} from './ViewContext';

interface Shortcut {
  label: string;
  icon: string;
  actions: ViewAction[];
  hasAlert?: boolean;
}

/** Where an owner can go from the wallet's home and from "Más opciones". */
export function listShortcuts({wallet, holder, c}: ViewContext) {
  const hasRecharged = listRecharges(c.var.backend.db, holder.storeId).length > 0;
  const isSwitchedOff = wallet.terminal?.isActive === 0;
  return {
    credit: {
      label: 'Solicita un crédito',
      icon: 'Money',
      actions: [track('wallet_credit_selected', ['amplitude']), act('openCreditApplicationDrawer')],
    },
    account: {
      label: 'Cuenta bancaria',
      icon: 'Bank',
      actions: [open(ROUTES.BANK_INFORMATION), track('wallet_bankinfo_selected')],
    },
    terminal: {
      label: 'Credencial datáfono',
      icon: 'POS',
      actions: [open(ROUTES.INFORMATION_MPOS), track('wallet_pos_info_selected')],
      hasAlert: isSwitchedOff,
    },
    rewards: {
      label: 'Recompensas',
      icon: 'Rewards',
      actions: [act('openGamificationDrawer'), track('gamification_wallet_entered')],
    },
    recharge: {
      label: 'Recarga de bolsa',
      icon: 'BagMoneyFlow',
      actions: [
        track('wallet_moneyflow_started'),
        // Whoever knows the service goes there at once.
        hasRecharged ? open(ROUTES.MONEY_FLOW) : act('openRechargeBagActivation'),
      ],
    },
    more: {
      label: 'Más opciones',
      icon: 'More',
      actions: [open(ROUTES.SEE_MORE_SCREEN), track('Wallet_more_options_selected')],
      hasAlert: isSwitchedOff,
    },
  } satisfies Record<string, Shortcut>;
}

export const drawShortcut = ({label, icon: name, actions, hasAlert = false}: Shortcut, props: Props) =>
  node(
    'IconButton',
    {
      Icon: icon(name),
      hierarchy: 'secondary',
      alertIndicator: hasAlert,
      textProps: {lines: 2, style: {width: '100%'}, margin: {top: 'xxs'}},
      onPress: run(...actions),
      ...props,
    },
    label,
  );

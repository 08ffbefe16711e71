import type {ViewNode} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {native, node} from './nodes';
import {drawShortcut, listShortcuts} from './quickAccess';
import type {ViewContext} from './ViewContext';

export function walletSeeMoreOptions(context: ViewContext) {
  const {flags, wallet} = context;
  const {account, terminal, rewards, credit, recharge} = listShortcuts(context);
  const shown = [
    account,
    wallet.terminal && terminal,
    flags.hasRewards && rewards,
    flags.hasCredit && credit,
    flags.hasRecharges && recharge,
  ].filter((shortcut) => typeof shortcut === 'object');
  const buttons = shown.map((shortcut) => drawShortcut(shortcut, {style: native('iconButtonStyles')}));

  const rows: ViewNode[] = [];
  for (let index = 0; index < buttons.length; index += 2) {
    const style = {padding: native('columnPadding')};
    rows.push(node('Row', {justify: 'space-between', style}, ...buttons.slice(index, index + 2)));
  }
  return node(
    'Content',
    {},
    node(
      'rn-scroll-view',
      {contentContainerStyle: {padding: 16}},
      node(
        'Text.Sm',
        {wrap: true, color: 'neutrals.800'},
        'Gestiona acciones e información relacionada al uso de tu datáfono.',
      ),
      node('Box', {margin: {top: 'l', left: 'l', right: 'l'}}, ...rows),
    ),
  );
}

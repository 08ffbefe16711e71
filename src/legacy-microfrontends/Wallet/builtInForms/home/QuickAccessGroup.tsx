/*
 * Builds the row of shortcuts on the home from the shared definitions, adding to each whether it
 * shows.
 */
import {Row} from '../../components/foundations/Box';
import {useGlobalContext} from '../../context/GlobalContext';
import {ShortcutButton} from '../shortcuts/ShortcutButton';
import {useShortcuts} from '../shortcuts/useShortcuts';

/** The ways on that are taken most. */
export function QuickAccessGroup({showOptions = {}}: {showOptions?: {showMoneyFlowBanner?: boolean}}) {
  const {sharedLocals, sharedSplits} = useGlobalContext();
  const {showCreditApplication} = sharedSplits;
  const {credit, account, terminal, recharge, more, hasNoTerminal} = useShortcuts();

  // The order here is the order on screen. Credit and terminal exclude each other, so the row
  // holds two to four buttons. With the credit split off, a terminal present and the banner on, it
  // shows account, terminal, recharge and more.
  const shortcuts = [
    {...credit, isVisible: showCreditApplication},
    {...account, isVisible: true},
    {...terminal, isVisible: !showCreditApplication && !hasNoTerminal},
    {...recharge, isVisible: showOptions.showMoneyFlowBanner === true},
    {...more, isVisible: true, alert: !sharedLocals.hasActivePOSDevice},
  ].filter(({isVisible}) => isVisible);

  return (
    <Row justify="space-between" margin={{top: 'm'}}>
      {shortcuts.map(({isVisible: _, ...shortcut}) => (
        <ShortcutButton key={shortcut.label} width={82} {...shortcut} />
      ))}
    </Row>
  );
}

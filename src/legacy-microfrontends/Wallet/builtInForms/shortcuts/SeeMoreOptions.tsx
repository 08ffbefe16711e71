/*
 * Lays out the further wallet actions as a wrapping grid of two columns. The definitions come from
 * `useShortcuts`; the props, splits and local state decide which are shown.
 */
import {ScrollView} from 'react-native';
import {Box, Row} from '../../components/foundations/Box';
import {Content} from '../../components/foundations/Content';
import {Text} from '../../components/foundations/Text';
import {spacing} from '../../components/foundations/tokens';
import {useGlobalContext} from '../../context/GlobalContext';
import {ShortcutButton} from './ShortcutButton';
import {useShortcuts} from './useShortcuts';

interface SeeMoreOptionsProps {
  showMoneyFlowBanner: boolean;
  isGamificationBetaTester: boolean;
}

/** The actions that have no place on the home. */
export function SeeMoreOptions({showMoneyFlowBanner, isGamificationBetaTester}: SeeMoreOptionsProps) {
  const {sharedLocals, sharedSplits} = useGlobalContext();
  const {account, terminal, rewards, credit, recharge, hasNoTerminal} = useShortcuts();

  // Unlike on the home row, terminal and credit can stand side by side here, and the alert dot
  // sits on the terminal itself.
  const options = [
    {...account, isVisible: true},
    {...terminal, isVisible: !hasNoTerminal, alert: !sharedLocals.hasActivePOSDevice},
    {...rewards, isVisible: isGamificationBetaTester},
    {...credit, isVisible: sharedSplits.showCreditApplication},
    {...recharge, isVisible: showMoneyFlowBanner},
  ].filter(({isVisible}) => isVisible);

  // `index` counts what is left after the filter, so hiding an option moves the later ones up.
  // Even places align left and odd ones right: with account, terminal and credit visible, credit
  // has index 2 and starts the second row on the left. Labels serve as keys and must differ.
  return (
    <Content>
      <ScrollView contentContainerStyle={{padding: spacing.m}}>
        <Text.Sm wrap color="neutrals.800">
          Gestiona acciones e información relacionada al uso de tu datáfono.
        </Text.Sm>
        <Row justify="space-between" margin={{top: 'l', left: 'l', right: 'l'}} style={{flexWrap: 'wrap'}}>
          {options.map(({isVisible: _, ...option}, index) => (
            <Box key={option.label} width="50%" padding="m 0" align={index % 2 ? 'flex-end' : 'flex-start'}>
              <ShortcutButton width={100} {...option} />
            </Box>
          ))}
        </Row>
      </ScrollView>
    </Content>
  );
}

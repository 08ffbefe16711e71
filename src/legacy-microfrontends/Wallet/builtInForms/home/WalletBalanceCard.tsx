/*
 * Shows the total the store will receive, split into what has yet to be sent and what is on its
 * way. The three amounts are displayed as given: the total is not added up from the two parts, so
 * the caller must keep them consistent. Each part is also a step of the walkthrough. A split from
 * the wallet context adds a row that opens the quick payout drawer.
 */
import {Avatar} from '../../components/badges/Avatar';
import type {AvatarColor} from '../../components/badges/avatarStyles';
import {FittingText} from '../../components/FittingText';
import {Box, Row} from '../../components/foundations/Box';
import {Divider} from '../../components/foundations/Divider';
import {Text} from '../../components/foundations/Text';
import {spacing} from '../../components/foundations/tokens';
import {Touchable} from '../../components/foundations/Touchable';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {Chevron, Money, Transaction} from '../../components/icons/Interface';
import {useGlobalContext} from '../../context/GlobalContext';
import {formatValue} from '../../utils/formatCurrency';
import {CopilotStep} from '../../walkthrough/CopilotStep';
import {WalkthroughableView} from '../../walkthrough/WalkthroughableView';

interface WalletBalanceCardProps {
  /**
   * The defaults of 0 apply when an amount is undefined; a null would pass through to
   * `formatValue`.
   */
  totalWallet?: number;
  moneyPending?: number;
  moneyIncoming?: number;
}

/** What the store is to receive, and how much of it is on its way. */
export function WalletBalanceCard({totalWallet = 0, moneyPending = 0, moneyIncoming = 0}: WalletBalanceCardProps) {
  // The flag for the quick payout row comes from the context, while the tab bar on the home
  // follows a flag of the same name in `showOptions`. Changing one does not change the other.
  const {sharedSplits, sharedActions} = useGlobalContext();

  return (
    <UnsafeCard>
      <Row align="center" justify="space-between" style={{gap: spacing.xs}}>
        <Text.Sm wrap color="neutrals.800">
          Total que recibirás
        </Text.Sm>
        <Text.L bold lines={1}>
          {formatValue(totalWallet)}
        </Text.L>
      </Row>
      <Divider.H gap="xs" />
      <Row>
        <CopilotStep order={1} name="total-wallet" text="Dinero que aún no se envió a tu cuenta">
          <Half label="Dinero por enviar" amount={moneyPending} color="gray" />
        </CopilotStep>
        <Divider.V gap="sm" />
        <CopilotStep
          order={2}
          name="money-incoming"
          text="Dinero que está camino a tu cuenta y recibirás dentro de las próximas 24 hrs"
        >
          <Half label="Dinero en camino" amount={moneyIncoming} color="blue" />
        </CopilotStep>
      </Row>
      {sharedSplits.showWalletDisbursementsTab && (
        <>
          <Divider.H gap="xs" />
          <Touchable row align="center" padding="xs 0" onPress={sharedActions.openDisbursementOnDemandDrawer}>
            <Money />
            <Text.Sm bold expand margin={{left: 'xs'}} style={{textDecorationLine: 'underline'}}>
              Envío rápido a mi cuenta
            </Text.Sm>
            <Chevron rotation={270} />
          </Touchable>
        </>
      )}
    </UnsafeCard>
  );
}

interface HalfProps {
  label: string;
  amount: number;
  color: AvatarColor;
}

/**
 * One side of the split. `flex: 1` gives both sides the same share of the row whatever their
 * amounts, with the divider between them. The root is a `WalkthroughableView` because each `Half`
 * is the content of a `CopilotStep`.
 */
const Half = ({label, amount, color}: HalfProps) => (
  <WalkthroughableView style={{flex: 1}}>
    <Row align="center">
      <Avatar.Icon Icon={Transaction} size="sm" color={color} />
      <Text.Xs wrap color="neutrals.800" margin={{left: 'xxs'}}>
        {label}
      </Text.Xs>
    </Row>
    <Box margin={{top: 'xxs'}}>
      <FittingText bold>{formatValue(amount)}</FittingText>
    </Box>
  </WalkthroughableView>
);

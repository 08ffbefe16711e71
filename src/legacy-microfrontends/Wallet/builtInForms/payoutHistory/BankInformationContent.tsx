/*
 * Shows the bank and the account number to which payouts go, in a bordered card.
 */
import {Icon, useTheme, type IconName} from 'native-ui-kit';
import {Box, Row} from '../../components/foundations/Box';
import {Text} from '../../components/foundations/Text';
import {colors, spacing} from '../../components/foundations/tokens';
import type {BankInformation} from '../../services/types';

/** The account that receives the payouts. */
export function BankInformationContent({bankInformation}: {bankInformation?: BankInformation | null}) {
  // Corner radii come from the theme of the UI kit, while colours and spacing come from the
  // wallet's own tokens.
  const {corners} = useTheme().theme;

  return (
    <Box
      background="neutrals.white"
      border="2 solid neutrals.300"
      radius={corners.xl}
      padding="m"
      style={{gap: spacing.xs}}
    >
      <Text bold wrap>
        Abonamos tu dinero en esta cuenta
      </Text>
      <Line icon="BankIcon" text={bankInformation?.bankDescription} />
      <Line icon="WalletIcon" text={bankInformation?.maskedAccountNumber} />
    </Box>
  );
}

/**
 * Without `text` the icon still stands alone, so a null `bankInformation` gives a card with its
 * title and two bare icons. The number is printed as received; no masking happens here.
 */
const Line = ({icon, text}: {icon: IconName; text?: string}) => (
  <Row align="center">
    <Icon name={icon} width={spacing.m} height={spacing.m} fill={colors.neutrals[900]} />
    <Text.Sm wrap color="neutrals.800" margin={{left: 'xs'}}>
      {text}
    </Text.Sm>
  </Row>
);

/*
 * Shows the amount paid out in a period and a link to its report. The amount decides whether the
 * link can be pressed, and the press itself is left to the caller.
 */
import {Icon, resPx, useTheme} from 'native-ui-kit';
import {Box, Row} from '../../components/foundations/Box';
import {Divider} from '../../components/foundations/Divider';
import {Text} from '../../components/foundations/Text';
import {getColorValue, spacing} from '../../components/foundations/tokens';
import {Touchable} from '../../components/foundations/Touchable';
import {BalanceIcon} from '../../components/icons/messageIcons';
import {Picture} from '../../components/Picture';
import {walletMoney} from '../../illustrations';
import {formatValue} from '../../utils/formatCurrency';

interface ReportDownloadCardProps {
  amount: number;
  onDownloadPress: () => void;
}

/** What a period has brought to the bank, and the way to its report. */
export function ReportDownloadCard({amount, onDownloadPress}: ReportDownloadCardProps) {
  const {corners} = useTheme().theme;
  // An exact comparison, so the amount should arrive rounded: 0.1 + 0.2 - 0.3 leaves about
  // 5.55e-17, which is not 0 and would keep the link live for an empty total. Negative amounts
  // leave it live too.
  const hasNothing = amount === 0;
  // Worked out once so that the icon, the text and the chevron change colour together when the
  // link is disabled.
  const linkColor = getColorValue(hasNothing ? 'neutrals.600' : 'neutrals.900');

  return (
    <Box
      background="neutrals.white"
      border="2 solid neutrals.300"
      radius={corners.xl}
      padding="m"
      margin={{left: 'm', right: 'm', bottom: 'l'}}
    >
      <Row align="center">
        <Picture source={walletMoney} style={pictureStyle} />
        <Text wrap color="neutrals.800">
          Consignado
        </Text>
        <Text bold expand lines={1} margin={{left: 'xs'}} style={{textAlign: 'right'}}>
          {formatValue(amount)}
        </Text>
      </Row>
      <Divider.H gap="xs" />
      <Touchable row align="center" disabled={hasNothing} onPress={onDownloadPress}>
        <BalanceIcon fill={linkColor} width={spacing.m} height={spacing.m} />
        <Text.Sm
          bold
          expand
          rawColor={linkColor}
          margin={{left: 'xs', right: 'xs'}}
          style={{textDecorationLine: 'underline'}}
        >
          Descargar reporte
        </Text.Sm>
        <Icon name="ChevronRightIcon" width={spacing.sm} height={spacing.sm} fill={linkColor} />
      </Touchable>
    </Box>
  );
}

/**
 * The negative margins pull the picture up and left into the card's padding. A constant at module
 * level, it is created once and read when the card renders.
 */
const pictureStyle = {width: resPx(48), height: resPx(48), marginTop: -spacing.xs, marginLeft: -spacing.xs};

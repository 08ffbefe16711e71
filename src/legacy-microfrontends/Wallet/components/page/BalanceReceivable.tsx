/*
 * Shows the money still to come to the store: a heading, an explanation and the amount in large
 * type. The explanation depends on the two flags alone and the figure on the amount alone, so
 * neither affects the other.
 */
import {formatCurrency, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {readAmount} from '../../utils/readAmount';
import {FittingText} from '../FittingText';
import {Text} from '../foundations/Text';

interface BalanceReceivableProps {
  amount?: number;
  hasMoneyPending?: boolean;
  hasAllActiveProducts?: boolean;
}

/** What the store is still to receive from its card terminal. */
export function BalanceReceivable({amount = 0, hasMoneyPending, hasAllActiveProducts}: BalanceReceivableProps) {
  const {style} = useThemedStyleAdapter(BalanceReceivableStyles);
  // A missing amount has become 0 by now and is shown as such. An undefined result means no figure
  // could be read, and the line below then stays empty.
  const money = readAmount(amount);

  // One flag is enough for the text about money on its way, even with an amount of 0.
  return (
    <>
      <View style={style.header} testID="wallet-balance-receivable">
        <Text bold style={style.title}>
          Dinero a recibir
        </Text>
      </View>
      <Text style={style.explanation}>
        {hasMoneyPending || hasAllActiveProducts
          ? 'Este dinero se encuentra en proceso de envío. Pronto lo recibirás en la cuenta que agregaste.'
          : 'No tienes ningún saldo pendiente. Activa tu datáfono y empieza a disfrutar los beneficios de Mi dinero.'}
      </Text>
      <FittingText bold style={style.amount}>
        {money !== undefined && formatCurrency(money)}
      </FittingText>
    </>
  );
}

function BalanceReceivableStyles({colors, spacing}: TallimoTheme) {
  return StyleSheet.create({
    header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: spacing.s},
    title: {fontSize: 15, color: colors.neutrals_old.gray_600},
    explanation: {width: '90%', marginBottom: spacing.s, color: colors.neutrals.gray_800},
    amount: {fontSize: 40, lineHeight: 56, color: colors.secondary_old.secondary_200},
  });
}

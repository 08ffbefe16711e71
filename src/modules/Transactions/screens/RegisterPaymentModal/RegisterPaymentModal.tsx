/*
 * Edits the first payment of a sale on credit and shows the debt that remains. Amount and method
 * are written to a shared store as they are entered, and nothing is sent from here. The button
 * therefore only goes back, and closing the sheet in another way keeps the entries too.
 */
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {DecimalInput} from '@/modules/core/forms/DecimalInput';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {PaymentMethodSelector} from '@/modules/Transactions/components/PaymentMethodField/PaymentMethodSelector';
import {TransactionDetail} from '@/modules/Transactions/components/TransactionDetail';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import {useRegisterPaymentStore} from '@/modules/Transactions/stores/useRegisterPaymentStore';

/** Takes what the client pays at once of a new sale on credit. The sale records it. */
export function RegisterPaymentModal({navigation, route}: ScreenProps<'RegisterPaymentModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const paymentMethods = usePaymentMethods();
  // The typed amount is rounded before it is stored. An empty or zero input skips the rounding and
  // is stored as it is, so an emptied field stays empty instead of turning into a number.
  const {amount, setAmount, paymentMethod, setPaymentMethod} = useRegisterPaymentStore();
  // Without a total it counts as 0, so even an empty payment is too high and the button stays
  // disabled.
  const {totalAmount = 0} = route.params ?? {};
  // An empty field counts as nothing paid: for a total of 50,000 the debt shows 50,000 and the
  // button is enabled. The debt is rounded after the subtraction, because floating-point
  // differences can leave a tail, as in 0.3 - 0.1 = 0.19999999999999998.
  const payment = amount ?? 0;
  // Paying the full total is refused as well, since a sale on credit must leave a debt. Of 50,000,
  // a payment of 49,999.99 passes and 50,000 doesn't.
  const isTooHigh = payment >= totalAmount;

  return (
    <ModalBottomSheet
      title={t('registerPayment.title')}
      subTitle={t('registerPayment.description')}
      onClose={navigation.goBack}
      modalContentStyle={style.scroll}
      modalScrollContentStyle={style.content}
      footer={
        <BottomActions>
          <PrimaryButton text={t('createPayment')} disabled={isTooHigh} onPress={navigation.goBack} />
        </BottomActions>
      }
    >
      <DecimalInput
        required
        label={t('payment')}
        placeholder={formatCurrency(0)}
        numberOfDecimals={2}
        allowNegative={false}
        value={amount}
        error={isTooHigh ? t('registerPayment.paymentAmountShouldBeLessThanTotal') : undefined}
        onChange={(typed) => setAmount(typed && roundMoney(typed))}
        testID="partial-payment-input"
      />
      <View style={style.rows}>
        <TransactionDetail
          variant="s"
          items={[
            {label: t('registerPayment.totalSale'), value: formatCurrency(totalAmount)},
            {
              label: t('debt'),
              value: formatCurrency(roundMoney(totalAmount - payment)),
              labelColor: style.debt.color,
              valueColor: style.debt.color,
            },
          ]}
        />
      </View>
      <PaymentMethodSelector
        isRequired
        title={t('createFreeSale.paymentMethod')}
        items={paymentMethods}
        selectedItem={paymentMethod}
        onItemPress={setPaymentMethod}
      />
    </ModalBottomSheet>
  );
}

/**
 * The debt entry is not applied as a style: its color is read out and passed to the label and the
 * value of the debt row.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // In low windows the rows end above the button, not at it.
    scroll: {marginBottom: spacing.m},
    content: {gap: spacing.m, paddingBottom: 0},
    rows: {gap: spacing.xxs},
    debt: {color: colors.semantic.danger.danger_500},
  });

import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {RowTypes, type ReceiptStatus, type TransactionReceiptRow} from 'native-ui-kit/cards/receiptRows';
import {CreditCardIcon, DataphoneIcon} from 'native-ui-kit/icons/outlines';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {formatDate} from '@/modules/core/format/formatDate';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {DetailedTransaction} from '@/modules/Transactions/types';
import {TransactionReceiptStatus} from '@/modules/Transactions/utils/getChargeStatus';
import type {PosPaymentsData} from './PosPaymentsData';

interface Charge {
  transaction: DetailedTransaction;
  status: ReceiptStatus;
  contactName?: string;
}

/** What the card says of a charge, from how it went down to the client. */
export function useReceiptRows({transaction, status, contactName}: Charge): TransactionReceiptRow[] {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {t: tCommons} = useTranslation('translation', {keyPrefix: 'commons.transactionStatus'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {selectedLanguage} = useLanguageContext();
  const {value, date, transactionCount, paymentsData} = transaction;
  const isDenied = status === TransactionReceiptStatus.Denied;

  const {terminal_id = '', ...data}: PosPaymentsData = paymentsData ?? {};
  // Of a charge that was denied nothing is kept and nothing comes.
  const {fees = {}, transaction_net_amount = 0, tdc_last}: PosPaymentsData = isDenied ? {tdc_last: '0000'} : data;

  const describeFee = (label: string, rate = 0, amount = 0) => ({
    label: `${label}(${(rate * 100).toFixed(2)}%)`,
    value: takeOff(amount),
  });
  const takeOff = (amount: number) => (amount ? '-' : '') + formatCurrency(amount);

  const renderWithIcon = (Icon: typeof DataphoneIcon, text: string) => (
    <View style={style.withIcon}>
      <Icon width={resPx(16)} height={resPx(16)} />
      <Typography variant="s" fontFamily="Roboto">
        {text}
      </Typography>
    </View>
  );

  return [
    {
      type: RowTypes.TitleAndLabel,
      title: t('mPosReceipt.paymentStatusLabel'),
      labelTag: {
        approved: t('mPosReceipt.successfullPaymentLabel'),
        denied: t('mPosReceipt.deniedPaymentLabel'),
        pending: tCommons('inProgress'),
      }[status],
      aditionalLabel: t('mPosReceipt.transactionIdLabel'),
      aditionalValue: `#${transactionCount}`,
      aditionalLabelStyles: style.quiet,
      ...(status === TransactionReceiptStatus.Approved && {
        label: t('mPosReceipt.confirmationCode'),
        value: data.acq_auth_code || '-',
        labelStyles: {variant: 's', fontFamily: 'Roboto-Bold'},
      }),
    },
    {
      type: RowTypes.TitleAndValue,
      title: t('mPosReceipt.subtotalLabel'),
      value: formatCurrency(value),
      valueSize: 'xxl',
      shouldShowLineThrough: isDenied,
    },
    {
      type: RowTypes.TitleTooltipLabelValue,
      title: t('mPosReceipt.deductions'),
      tooltip: t('mPosReceipt.tipIconText'),
      infoGroup: [
        describeFee(t('recipt.transactionCostLabel'), fees.credit_card, fees.fee_credit_card),
        describeFee(t('recipt.reteFuenteLabel'), fees.retefuente, fees.tax_retefuente),
        describeFee(t('recipt.reteicaLabel'), fees.reteica, fees.tax_reteica),
        Boolean(fees.tax_reteiva) && {label: t('recipt.reteIvaLabel'), value: takeOff(fees.tax_reteiva ?? 0)},
      ],
    },
    {
      type: RowTypes.TitleAndValue,
      title: t('mPosReceipt.valueReceiptAccountLabel'),
      value: formatCurrency(transaction_net_amount),
      valueSize: 'xxl',
      valueColor: style.received.color,
    },
    {
      type: RowTypes.TitleTooltipLabelValue,
      infoGroup: [
        {
          label: t('mPosReceipt.dateLabel'),
          value: formatDate({date, formatStr: "hh:mm a '|' dd MMMM yyyy", locale: selectedLanguage}),
        },
        {label: t('mPosReceipt.paymentTypeLabel'), value: t('mPosReceipt.datafono')},
        {label: t('mPosReceipt.pos'), renderValue: renderWithIcon(DataphoneIcon, `No.${terminal_id}`)},
        {
          label: t('mPosReceipt.cardType'),
          renderValue: renderWithIcon(CreditCardIcon, `**** **** **** ${tdc_last ?? '****'}`),
        },
        !isDenied && {label: t('mPosReceipt.client'), value: contactName || '-'},
      ],
    },
  ];
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    quiet: {color: colors.neutrals.gray_700},
    received: {color: colors.semantic.success.success_600},
    withIcon: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  });

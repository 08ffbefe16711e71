import {TransactionInfo, useTheme} from 'native-ui-kit';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {describeSale} from './describeSale';
import type {MovementRowProps} from './TransactionTap';
import {useMovementTime} from './useMovementTime';

/** A sale, or a payment received on one, in the list. */
export const Income = memo(function Income({transaction, paymentMethod, onOpen}: MovementRowProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const {neutrals, semantic, tertiary} = useTheme().theme.colors;
  const {formatCurrency} = useFormatCurrency();
  const time = useMovementTime(transaction.date);
  const {icon, status, look, isRejected, isFromShop} = describeSale(transaction);
  const {description, contactName, value, paymentsData} = transaction;

  const [circle, ink] = {
    green: [semantic.success.success_300, tertiary.tertiary_600],
    amber: [semantic.warning.warning_300, semantic.warning.warning_500],
    grey: [neutrals.gray_300, neutrals.gray_600],
  }[look];
  // The terminal keeps its fee, so the shop gets less than it charged.
  const netAmount = Number(paymentsData?.transaction_net_amount);

  return (
    <TransactionInfo
      title={(isFromShop && contactName) || description}
      paymentType={isFromShop ? t('paymentTypes.shop') : paymentMethod}
      time={time}
      amount={formatCurrency(netAmount || value)}
      transactionStatus={status && t(`transactionStatus.${status}`)}
      iconName={icon}
      colorCircle={circle}
      iconColor={ink}
      isRejected={isRejected}
      onPress={() => onOpen(transaction)}
    />
  );
});

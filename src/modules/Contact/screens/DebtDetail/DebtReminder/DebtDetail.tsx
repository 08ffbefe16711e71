/*
 * Lays out the store, the amounts and a closing sentence as one card, from strings that are
 * already formatted. It fetches nothing itself: DebtReminderModal spreads the result of
 * useReminderInfo into it. Amounts that are not known yet simply leave their row out.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {DetailItem} from './DetailItem';
import {StoreInfo} from './StoreInfo';

/**
 * Only what is left to pay and the date must be given; the other values have a fallback or drop
 * out of the card.
 */
interface DebtDetailProps {
  /**
   * Undefined until the sums of the open debts are there; DetailItem then renders nothing for it.
   */
  debtAmount?: string;
  partialPayment?: string;
  remainingDebt: string;
  /**
   * May be an empty string when no open debt has a date; it is still passed to the sentence.
   */
  dateOfLastDebt: string;
  storeLogo?: string | null;
  storeName?: string;
  /**
   * Picks the plural form of the closing sentence as well as filling in its number.
   */
  debtsQuantity?: number;
}

/** The card that a client gets as a picture. */
export function DebtDetail({
  debtAmount,
  partialPayment,
  remainingDebt,
  dateOfLastDebt,
  storeLogo,
  storeName,
  debtsQuantity = 0,
}: DebtDetailProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.card}>
      <StoreInfo storeLogo={storeLogo} storeName={storeName} />
      <View style={style.amounts}>
        <DetailItem text={t('pending')} value={remainingDebt} />
        <DetailItem text={t('totalDebt')} value={debtAmount} />
        <DetailItem isIncome text={t('partialPayment')} value={partialPayment} />
        <Typography variant="s" textStyle={style.sentence}>
          {t('pendingPayments', {count: debtsQuantity, dateOfLastDebt})}
        </Typography>
      </View>
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {gap: spacing.m, padding: spacing.m},
    amounts: {
      alignItems: 'center',
      gap: spacing.xxxs,
      padding: spacing.m,
      borderWidth: 1,
      borderRadius: corners.m,
      borderColor: colors.neutrals.gray_500,
    },
    sentence: {marginTop: spacing.xs, textAlign: 'center'},
  });

/*
 * Draws the card from props that are ready to show, without any sums of its own. From top to
 * bottom come the heading with its number, the concept, the amount with its status tag, the
 * billing rows, the other details and the `cta` slot. `SummaryRow` serves where a name stands
 * above its text, `DetailRow` where the two share a line. Sections without content take their
 * divider along.
 */
import {Tag, TagType, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {DetailRow} from './DetailRow';
import {SummaryRow} from './SummaryRow';
import type {TransactionSummaryProps} from './summaries/types';

/** The card that sums up a transaction or a payment. */
export function TransactionSummary({
  title,
  transactionNumber,
  concept,
  amount,
  amountDescription,
  status,
  billingDetails = [],
  details,
  cta,
  containerStyle,
  testID = 'transaction-summary',
}: TransactionSummaryProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);
  // The look shared by the concept's label and the amount's caption. `as const` keeps the literal
  // types, which a spread into typed props needs.
  const quietLabel = {variant: 's', fontWeight: '800', color: style.quiet.color} as const;

  // Rows are keyed by title, so titles must differ within `billingDetails` and within `details`.
  // Only an empty string hides the concept.
  return (
    <View testID={testID} style={[style.card, containerStyle]}>
      <SummaryRow
        title={title}
        value={transactionNumber}
        titleProps={{role: 'heading', fontWeight: '800'}}
        valueProps={{variant: 's', color: style.quiet.color}}
      />
      <Divider />
      {concept !== '' && (
        <>
          <SummaryRow title={t('concept')} value={concept} titleProps={quietLabel} valueProps={{fontWeight: '800'}} />
          <Divider />
        </>
      )}
      <View style={style.amountRow}>
        <View style={style.amount}>
          <Typography {...quietLabel}>{amountDescription}</Typography>
          <FittingText variant="xxl" fontWeight="800">
            {amount}
          </FittingText>
        </View>
        {status && (
          <Tag
            type={TagType.SECONDARY}
            variant="s"
            label={status.label}
            containerStyle={{backgroundColor: status.color}}
            labelStyle={{color: status.labelColor}}
          />
        )}
      </View>
      {billingDetails.length > 0 && <Divider />}
      {billingDetails.map((row) => (
        <DetailRow key={row.title} {...row} />
      ))}
      <Divider />
      {details.map((row) => (
        <DetailRow key={row.title} {...row} />
      ))}
      {cta}
    </View>
  );
}

/**
 * `quiet` is applied to no view; it only holds the colour that is passed on as a prop. `amount`
 * may shrink, so a long sum leaves room for the tag beside it.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {gap: spacing.s, padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    quiet: {color: colors.neutrals.gray_700},
    amountRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs},
    amount: {flexShrink: 1},
  });

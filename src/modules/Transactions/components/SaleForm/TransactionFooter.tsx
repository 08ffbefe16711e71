import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TransactionConfirmButton} from '@/modules/Cart/TransactionConfirmButton';
import {Accordion} from '@/modules/core/design/Accordion';
import {TransactionDetail, type TransactionDetailItem} from '../TransactionDetail';

interface TransactionFooterProps {
  amount: number;
  submitLabel: string;
  onSubmit: () => void;
  productsQuantity?: number;
  isDisabled?: boolean;
  isLoading?: boolean;
  transactionDetail: (TransactionDetailItem | undefined)[];
  showDetail: boolean;
}

/** The button that saves a sale, below what its amount is made of. */
export function TransactionFooter({
  amount,
  submitLabel,
  onSubmit,
  productsQuantity,
  isDisabled,
  isLoading,
  transactionDetail,
  showDetail,
}: TransactionFooterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View>
      {showDetail && transactionDetail.length > 0 && (
        <Accordion
          title={
            <Typography fontWeight="800" textStyle={style.title}>
              {t('paymentDetail')}
            </Typography>
          }
          containerStyle={style.accordion}
          contentStyle={style.accordionContent}
        >
          <TransactionDetail items={transactionDetail} />
        </Accordion>
      )}
      <TransactionConfirmButton
        label={submitLabel}
        amount={amount}
        quantity={productsQuantity}
        disabled={isDisabled}
        isLoading={isLoading}
        onPress={onSubmit}
      />
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    accordion: {
      padding: 0,
      marginTop: -spacing.xs,
      marginBottom: spacing.xs,
      backgroundColor: colors.neutrals.gray_100,
    },
    // High enough for a thumb.
    title: {paddingVertical: spacing.xs},
    accordionContent: {paddingTop: 0, paddingBottom: spacing.xxxs},
  });

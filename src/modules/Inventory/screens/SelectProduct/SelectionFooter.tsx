import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {TransactionConfirmButton} from '@/modules/Cart/TransactionConfirmButton';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';

interface SelectionFooterProps {
  isSale: boolean;
  onConfirm: () => void;
}

/** What has been chosen so far, and the way on with it. */
export function SelectionFooter({isSale, onConfirm}: SelectionFooterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {lineCount, totalSale, totalCost} = useProductCalculations();

  return (
    <BottomActionsContainer>
      {!isSale && (
        <Typography variant="s" textStyle={style.hint}>
          {t('addProductsHint')}
        </Typography>
      )}
      <TransactionConfirmButton
        label={t('addProducts')}
        quantity={lineCount}
        amount={isSale ? totalSale : totalCost}
        disabled={lineCount === 0}
        onPress={onConfirm}
      />
    </BottomActionsContainer>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({hint: {textAlign: 'center', color: colors.neutrals.gray_800}});

import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {useSelectionTotal} from '@/modules/Inventory/selection/useSelectionTotal';
import {TransactionConfirmButton} from '@/modules/Transactions/components/TransactionConfirmButton';

interface SelectionFooterProps {
  isSale: boolean;
  onConfirm: () => void;
}

/** What has been chosen so far, and the way on with it. */
export function SelectionFooter({isSale, onConfirm}: SelectionFooterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {lineCount, total} = useSelectionTotal({isSale});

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
        amount={total}
        disabled={lineCount === 0}
        onPress={onConfirm}
      />
    </BottomActionsContainer>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({hint: {textAlign: 'center', color: colors.neutrals.gray_800}});

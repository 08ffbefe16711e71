import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {useSelectionTotal} from '@/modules/Inventory/selection/useSelectionTotal';
import {TransactionConfirmButton} from '@/modules/Transactions/components/TransactionConfirmButton';

interface SelectionFooterProps {
  isSale: boolean;
  onConfirm: () => void;
}

/** What has been chosen so far, and the way on with it. */
export function SelectionFooter({isSale, onConfirm}: SelectionFooterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const {lineCount, total} = useSelectionTotal({isSale});

  return (
    <View style={style.footer}>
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
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    footer: {
      gap: spacing.xs,
      padding: spacing.m,
      paddingBottom: Math.max(spacing.m, insets.bottom),
      backgroundColor: colors.neutrals.white,
    },
    hint: {textAlign: 'center', color: colors.neutrals.gray_800},
  });

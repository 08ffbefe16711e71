import {Loader, resPx, Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {PosTrxStatus} from '@/modules/Transactions/transactionEnumerations';

interface FooterButtonsProps {
  status: PosTrxStatus;
  isLoading: boolean;
  onCancelPosTrxPress: () => void;
  onClosePress: () => void;
  onCreateNewSalePress: () => void;
}

/** What can be done about the sale as it stands. */
export function FooterButtons({
  status,
  isLoading,
  onCancelPosTrxPress,
  onClosePress,
  onCreateNewSalePress,
}: FooterButtonsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.dataphoneTransactionSale'});
  const {neutrals, secondary, semantic, tertiary} = useTheme().theme.colors;

  const renderButton = (icon: AppIconName, label: string, color: string, onPress: () => void) => (
    <RoundedButton
      size={46}
      icon={
        isLoading ? (
          <Loader size="m" color={neutrals.white} />
        ) : (
          <AppIcon name={icon} size={resPx(22)} color={neutrals.white} />
        )
      }
      bgColor={color}
      borderColor={color}
      label={
        // The Portuguese ones need two lines.
        <Typography variant="s" fontWeight="800" color={color} textStyle={styles.label}>
          {label}
        </Typography>
      }
      onPress={isLoading ? undefined : onPress}
    />
  );

  return (
    <>
      {status !== PosTrxStatus.IN_PROGRESS &&
        renderButton('trash', t('confirmCancelDataphoneTrx'), semantic.danger.danger_500, onCancelPosTrxPress)}
      {status !== PosTrxStatus.CREATION_WARNING &&
        renderButton('closeCircle', t('closeTransactionStatusPage'), secondary.secondary_500, onClosePress)}
      {status === PosTrxStatus.CREATED &&
        renderButton('addition', t('newSaleFromTransactionStatusPage'), tertiary.tertiary_600, onCreateNewSalePress)}
    </>
  );
}

const styles = StyleSheet.create({label: {width: resPx(110), marginTop: resPx(4), textAlign: 'center'}});

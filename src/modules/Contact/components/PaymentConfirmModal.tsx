import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

interface PaymentConfirmModalProps {
  /** How much more was entered than is still to be paid. */
  excessAmount?: number;
  confirm: () => void;
  cancel: () => void;
  onDismiss: () => void;
  isLoading?: boolean;
}

/** Asks whether to register only what is still to be paid. */
export function PaymentConfirmModal({
  excessAmount = 0,
  confirm,
  cancel,
  onDismiss,
  isLoading = false,
}: PaymentConfirmModalProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts.paymentConfirmModal'});
  const {formatCurrency} = useFormatCurrency();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <ModalBottomSheet allowBackdrop isVisible onClose={onDismiss} modalScrollContentStyle={style.content}>
      <AppImage source="core.error" resizeMode="contain" style={style.image} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
        {t('title', {amount: formatCurrency(excessAmount)})}
      </Typography>
      <Typography textStyle={[style.text, style.subtitle]}>{t('subtitle')}</Typography>
      <PrimaryButton
        text={t('continue')}
        state={isLoading ? 'LOADING' : 'DEFAULT'}
        onPress={isLoading ? undefined : confirm}
      />
      <PrimaryButton text={t('cancel')} colorScheme="DANGER" onPress={cancel} />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.s},
    image: {alignSelf: 'center', width: resPx(80), height: resPx(80)},
    text: {textAlign: 'center'},
    subtitle: {marginBottom: spacing.xs},
  });

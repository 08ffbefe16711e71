import {Button, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';

interface CancelPosTransactionDrawerProps {
  isVisible: boolean;
  isLoading: boolean;
  onClose: () => void;
  onConfirmCallback: () => void;
}

/** Asks before a charge is taken back from the terminal. */
export function CancelPosTransactionDrawer({
  isVisible,
  isLoading,
  onClose,
  onConfirmCallback,
}: CancelPosTransactionDrawerProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.dataphoneTransactionSale'});
  const {style} = useThemedStyleAdapter(createStyles);
  const close = isLoading ? undefined : onClose;

  return (
    <ModalBottomSheet allowBackdrop isVisible={isVisible} onClose={close} modalScrollContentStyle={style.content}>
      <AppImage source="modules.transactions.warningCone" resizeMode="contain" style={style.picture} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
        {t('cancelDataphoneTrxPrompt')}
      </Typography>
      <Typography textStyle={style.text}>{t('cancelDataphoneTrxMessage')}</Typography>
      <Button
        useNunito
        type="success"
        size="m"
        Label={t('confirmCancelDataphoneTrx')}
        loading={isLoading}
        onPress={onConfirmCallback}
      />
      <Button useNunito type="outlined" size="m" Label={t('closeCancelTrxDrawer')} onPress={close} />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.s},
    picture: {alignSelf: 'center', width: resPx(50), height: resPx(61)},
    text: {textAlign: 'center'},
  });

import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {ModalMessage} from '@/modules/core/design/sheets/ModalMessage';
import type {ScreenProps} from './ScreenProps';

/** Asks before a form with unsaved changes is left. */
export function ConfirmDiscard({navigation, route}: ScreenProps<'ConfirmDiscard'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.confirmDiscard'});
  const {spacing} = useTheme().theme;
  const leave = () => {
    navigation.goBack();
    route.params.onConfirm();
  };

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={{gap: spacing.m}}>
      <ModalMessage img="core.alert" title={t('title')} />
      <PrimaryButton text={t('cancel')} onPress={navigation.goBack} />
      <PrimaryButton text={t('confirm')} colorScheme="SECONDARY" onPress={leave} />
    </ModalBottomSheet>
  );
}

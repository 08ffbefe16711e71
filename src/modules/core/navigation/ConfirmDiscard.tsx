import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {ModalMessage} from '@/modules/core/design/sheets/ModalMessage';
import type {ScreenProps} from './ScreenProps';

/** Asks before a form with unsaved changes is left, or lost with a restart of the app. */
export function ConfirmDiscard({navigation, route}: ScreenProps<'ConfirmDiscard'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.confirmDiscard'});
  const {spacing} = useTheme().theme;
  const {isRestart, onConfirm} = route.params;
  const leave = () => {
    navigation.goBack();
    onConfirm();
  };

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={{gap: spacing.m}}>
      <ModalMessage
        img="core.alert"
        title={t(isRestart ? 'restartTitle' : 'title')}
        subtitle={isRestart && t('restartSubtitle')}
      />
      <PrimaryButton text={t('cancel')} onPress={navigation.goBack} />
      <PrimaryButton text={t(isRestart ? 'restart' : 'confirm')} colorScheme="SECONDARY" onPress={leave} />
    </ModalBottomSheet>
  );
}

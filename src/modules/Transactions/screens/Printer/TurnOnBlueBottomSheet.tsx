/*
 * Asks the user to switch Bluetooth on, in a sheet with a single button. Visibility belongs to the
 * caller.
 */
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {EmptyState} from '@/modules/core/design/states/EmptyState';

interface TurnOnBlueBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * The press doesn't close the sheet by itself, so the caller can wait for the outcome and leave
   * it open after a refusal.
   */
  onRequestBlueOn: () => void;
}

export function TurnOnBlueBottomSheet({isVisible, onClose, onRequestBlueOn}: TurnOnBlueBottomSheetProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'print.activateluetoothBottomSheet'});

  return (
    <ModalBottomSheet allowBackdrop isVisible={isVisible} onClose={onClose}>
      <EmptyState
        withPadding={false}
        testID="engrane"
        imageSource="modules.printer.settings"
        title={t('title')}
        subtitle={t('description')}
        cta={{title: t('ctaButtonText'), onPress: onRequestBlueOn}}
      />
    </ModalBottomSheet>
  );
}

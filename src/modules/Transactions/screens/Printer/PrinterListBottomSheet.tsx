/*
 * Lists the paired printers as radio items in a sheet, or a short text when there are none. It
 * keeps no state: the choice goes to the caller, who also decides when to close.
 */
import {Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {RadioListItem} from '@/modules/core/design/RadioListItem';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {PrinterDevice} from '@/platform/printer/types';

interface PrinterListBottomSheetProps {
  isVisible: boolean;
  printerList: PrinterDevice[];
  selectedPrinter?: PrinterDevice;
  /**
   * Receives the whole device, not just its address.
   */
  onSelectedPrinter: (printer: PrinterDevice) => void;
  onClose: () => void;
}

export function PrinterListBottomSheet({
  isVisible,
  printerList,
  selectedPrinter,
  onSelectedPrinter,
  onClose,
}: PrinterListBottomSheetProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'print'});

  return (
    <ModalBottomSheet allowBackdrop isVisible={isVisible} title={t('selectPrinter')} onClose={onClose}>
      {printerList.length === 0 && <Typography>{t('noPrinters')}</Typography>}
      {printerList.map((printer) => {
        const {inner_mac_address: address, device_name: label} = printer;
        // Compared by address, since a list read again may hold new objects for the same printer.
        // With nothing selected the right side is undefined and no item is marked.
        const isSelected = address === selectedPrinter?.inner_mac_address;
        return <RadioListItem key={address} item={{label, isSelected}} onPress={() => onSelectedPrinter(printer)} />;
      })}
    </ModalBottomSheet>
  );
}

/*
 * Shows one of two messages in a sheet, chosen from the printer store. If connecting to a selected
 * printer has failed, it offers to try that printer again. In the other cases, with no printer or
 * no failure on record, it leads to the printer settings.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {usePrinterConfigStore} from '@/modules/Transactions/printing/printerConfigStore';
import {connectPrinter} from '@/modules/Transactions/printing/printerService';
import {PrinterInfo} from './PrinterInfo';

/** Opens in place of a print without a connected printer: leads to the settings, or connects the chosen one again. */
export function PrinterConfigModal({navigation}: ScreenProps<'PrinterConfigModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.printerFlow'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {errorConnect, connectLoading, selectedPrinter} = usePrinterConfigStore((config) => ({
    errorConnect: config.errorConnect,
    connectLoading: config.connectLoading,
    selectedPrinter: config.selectedPrinter,
  }));

  const renderSetUp = () => (
    <PrinterInfo
      imageSource="core.error"
      title={t('notConnectedToPrinter')}
      subtitle={t('needToConnect')}
      ctaAcceptText={t('setPrinter')}
      ctaCancelText={t('backButtonLabel')}
      onAccept={() => {
        // Closes the modal before opening the settings, so that going back from there doesn't land
        // on it again.
        navigation.goBack();
        navigation.navigate('Printer');
      }}
      onCancel={navigation.goBack}
    />
  );

  // Takes the device as a parameter, because the check that one is selected happens where this is
  // called, and its name can then be used without another check.
  const renderReconnect = (device: NonNullable<typeof selectedPrinter>) => (
    <PrinterInfo
      imageSource="modules.transactions.printer"
      title={t('cantPrintHeader')}
      subtitle={t('cantPrintLabel', {printer: device.device_name})}
      ctaAcceptText={t('buttonsData.buttonLabelConnect')}
      ctaCancelText={t('backButtonLabel')}
      isLoading={connectLoading}
      onAccept={async () => {
        // Drops presses while a connection is under way, so two attempts don't run at once.
        if (connectLoading) return;
        const {success} = await connectPrinter(device);
        // The user may have closed the modal while the printer was connecting, and going back then
        // would leave the screen beneath it. After a failure the modal stays open for another try.
        if (success && navigation.isFocused()) navigation.goBack();
      }}
      onCancel={navigation.goBack}
    />
  );

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={style.content}>
      {errorConnect && selectedPrinter ? renderReconnect(selectedPrinter) : renderSetUp()}
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({content: {gap: spacing.s}});

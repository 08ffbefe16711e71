import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {usePrinterConfigStore} from './printerConfigStore';
import {disconnectPrinter} from './printerService';
import {salePrintDataAdapter, type PrintedSale} from './salePrintData';
import {usePrinterBill} from './usePrinterBill';

/** Without a seller's name it was whoever is signed in. */
type Receipt = Omit<PrintedSale, 'store'>;

/** What the buttons for printing do: without a connected printer they open the sheet that leads to one. */
export function usePrintReceipt() {
  const {navigate} = useNavigation<AppNavigation>();
  const {user, store} = useSession();
  const {printBill} = usePrinterBill();
  const {onePress, isBusy} = useOnePress();
  const {isPrinterConnected, errorConnect} = usePrinterConfigStore((config) => ({
    isPrinterConnected: config.isPrinterConnected,
    errorConnect: config.errorConnect,
  }));

  useFocusEffect(
    useCallback(() => {
      if (errorConnect) void disconnectPrinter();
    }, [errorConnect]),
  );

  /** `load` gives what to print, or nothing when there is nothing to print after all. */
  const printReceipt = (load: () => Receipt | undefined | Promise<Receipt | undefined>) => {
    if (!isPrinterConnected) return navigate('PrinterConfigModal');
    const ownName = [user.first_name, user.last_name].filter(Boolean).join(' ');
    void onePress(async () => {
      const receipt = await load();
      if (receipt) await printBill(salePrintDataAdapter({employeeName: ownName, ...receipt, store}));
    });
  };

  return {printReceipt, isPrinting: isBusy};
}

import {useState} from 'react';
import {useOSPlatform} from '@/modules/core/config/useOSPlatform';
import type {ScannedCode} from '@/platform/camera/types';
import {isBarcodeInScanArea} from './isBarcodeInScanArea';

/** Collects codes, each once. */
export function useBarcodes() {
  const {isIOS} = useOSPlatform();
  const [barcodes, setBarcodes] = useState<string[]>([]);

  const addBarcode = (value: string) =>
    setBarcodes((current) => (current.includes(value) ? current : [...current, value]));

  const handleBarcodeScan = ([code]: ScannedCode[]) => {
    if (code && (isIOS || isBarcodeInScanArea(code))) addBarcode(code.value);
  };

  return {barcodes, addBarcode, handleBarcodeScan};
}

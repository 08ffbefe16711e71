/*
 * Declares the barcode scanner as a route list of its own, with optional params and a translated
 * title.
 */
import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type ProductScannerParamList = {
  BarcodeScanner: {searchProduct?: boolean} | undefined;
};

export const productScannerRoutes: RouteRecord<keyof ProductScannerParamList>[] = [
  {
    name: 'BarcodeScanner',
    component: placeholderScreen('BarcodeScanner'),
    // As a function it calls t when the options are needed, not on import, when the translations
    // may not be loaded yet.
    options: () => ({
      title: t('commons.barcode.title'),
      globalHeaderProps: {isSimpleHeader: true, title: 'commons.barcode.title'},
    }),
  },
];

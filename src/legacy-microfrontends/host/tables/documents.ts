import {storeDocumentTypesMap as appStoreDocumentTypesMap, type Choice} from '@/data/documents/documents';
import {COUNTRIES} from './enumerations';

export {banksMap} from '@/data/documents/documents';
export {shortDocumentTypesMap as documentTypesMap} from '@/modules/core/tables/shortDocumentTypes';

/** The tax document of a business in each of the first eighteen countries. */
export const storeDocumentTypesMap: typeof appStoreDocumentTypesMap = new Map(
  Array.from(appStoreDocumentTypesMap).filter(([countryId]) => countryId in COUNTRIES),
);

/** The identity documents that payments accept. */
export const documentTypesToPaymentMap: ReadonlyMap<number, readonly Choice[]> = new Map([
  [
    COUNTRIES.COLOMBIA,
    [
      {id: 1, name: 'Cédula de Ciudadanía'},
      {id: 2, name: 'Cédula de Extranjeria'},
      {id: 63, name: 'PEP'},
    ],
  ],
]);

/** Kinds of bank account. The icon is the path of a picture, not the picture. */
export const accountTypesMap: ReadonlyMap<number, readonly (Choice & {icon: string})[]> = new Map([
  [
    COUNTRIES.COLOMBIA,
    [
      {id: 1, name: 'Ahorros', icon: '@assets/Payments/money.png'},
      {id: 2, name: 'Nómina', icon: '@assets/Payments/bag.png'},
      {id: 3, name: 'Digital', icon: '@assets/Payments/wallet.png'},
    ],
  ],
]);

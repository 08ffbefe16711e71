import {storeDocumentTypesMap as appStoreDocumentTypesMap} from '@/data/documents/documents';
import {COUNTRIES} from './enumerations';

export {accountTypesMap, banksMap, documentTypesToPaymentMap} from '@/data/documents/documents';
export {shortDocumentTypesMap as documentTypesMap} from '@/modules/core/tables/shortDocumentTypes';

/** The tax document of a business in each of the first eighteen countries. */
export const storeDocumentTypesMap: typeof appStoreDocumentTypesMap = new Map(
  Array.from(appStoreDocumentTypesMap).filter(([countryId]) => countryId in COUNTRIES),
);

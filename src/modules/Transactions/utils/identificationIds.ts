import {documentTypesMap} from '@/data/documents/documents';
import {shortDocumentTypesMap} from '@/modules/core/tables/shortDocumentTypes';

/** The short name of each type of document that a contact can have, such as "CC". */
export const identificationIds = new Map(
  // Of the types that stand in both tables, the last name counts.
  [...documentTypesMap.values(), ...shortDocumentTypesMap.values()].flat().map(({id, name}) => [id, name]),
);

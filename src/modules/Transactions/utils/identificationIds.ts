import {documentTypesMap} from '@/data/documents/documents';

// Colombia's long names would take up a line of the receipt.
const INITIALS = new Map([
  [1, 'CC'],
  [2, 'CE'],
  [6, 'NIT'],
  [63, 'PEP'],
]);

/** The short name of each type of document that a contact can have, such as "CC". */
export const identificationIds = new Map(
  [...documentTypesMap.values()].flat().map(({id, name}) => [id, INITIALS.get(id) ?? name.trim()]),
);

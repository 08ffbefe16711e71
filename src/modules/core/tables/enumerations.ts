import {numericEnum, type NumberOf} from './numericEnum';

/** What a contact is to the store, as `contactTypeId`. */
export const CONTACT_TYPE_ID = numericEnum({CLIENT: 1, PROVIDER: 2});
export type CONTACT_TYPE_ID = NumberOf<typeof CONTACT_TYPE_ID>;

/** The same numbers under the names that the contact screens use. */
export const CONTACT_TYPES = {Client: CONTACT_TYPE_ID.CLIENT, Provider: CONTACT_TYPE_ID.PROVIDER} as const;

/** Where a record was created, as `originId`. */
export const ORIGIN_TYPE_ID = numericEnum({APP: 1, SHOP: 2, PAGOS: 3});
export type ORIGIN_TYPE_ID = NumberOf<typeof ORIGIN_TYPE_ID>;

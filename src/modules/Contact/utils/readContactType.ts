import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

/** Clients and suppliers share their screens. A route that doesn't say whom it is about is about clients. */
export function readContactType(params?: {contact_type_id?: number}) {
  const {Client, Provider} = CONTACT_TYPES;
  return (params?.contact_type_id ?? Client) === Client ? Client : Provider;
}

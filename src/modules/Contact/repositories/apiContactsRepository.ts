import {isAxiosError} from 'axios';
import type {StoreContact} from '@/modules/Contact/types';
import {coreApi} from '@/modules/core/http/apiClients';
import {ORIGIN_TYPE_ID} from '@/modules/core/tables/enumerations';

const GET_CONTACTS_PATH = '/contacts';

export type NewContact = Omit<StoreContact, 'id'>;
/** As much of a contact as the device knows. */
export type KnownContact = Partial<StoreContact> & Pick<StoreContact, 'id' | 'contactTypeId'>;

export interface GetContactsParams {
  storeId: string;
  contactTypeIds: number[];
}

/** A refusal fails with the back end's own `message`, which tells the reasons apart. */
function failWithAnswer(error: unknown): never {
  if (isAxiosError<{message?: string}>(error)) error.message = error.response?.data?.message ?? error.message;
  throw error;
}

export const apiContactsRepository = {
  async getContacts({storeId, contactTypeIds}: GetContactsParams) {
    const params = {contactTypeId: contactTypeIds};
    const {data} = await coreApi.get<StoreContact[]>(`${GET_CONTACTS_PATH}/${storeId}`, {params}).catch(failWithAnswer);
    return data;
  },

  async addContact(contact: NewContact, storeId: string, key: string) {
    const body = {...contact, originId: ORIGIN_TYPE_ID.APP};
    const {data} = await coreApi
      .post<StoreContact[]>(`${GET_CONTACTS_PATH}/${storeId}`, body, {key})
      .catch(failWithAnswer);
    return {id: data[0]!.id, contact};
  },

  /** With what the changes replace; without it all of the contact counts as changed. */
  async editContact(contact: StoreContact & {was?: object}, storeId: string, key: string) {
    // Left out, the stored type would stay.
    const body = {...contact, documentTypeId: contact.documentTypeId ?? null};
    const {data} = await coreApi
      .patch(`${GET_CONTACTS_PATH}/${storeId}/${contact.id}`, body, {key})
      .catch(failWithAnswer);
    return data;
  },

  async deleteContact(contact: KnownContact, storeId: string, key: string) {
    await coreApi.delete(`${GET_CONTACTS_PATH}/${storeId}/${contact.id}`, contact, {key});
  },
};

export type ContactsRepository = typeof apiContactsRepository;

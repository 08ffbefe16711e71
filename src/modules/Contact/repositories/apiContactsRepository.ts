import {isAxiosError} from 'axios';
import type {StoreContact} from '@/modules/Contact/types';
import {coreApi} from '@/modules/core/http/apiClients';
import {ORIGIN_TYPE_ID} from '@/modules/core/tables/enumerations';

export const GET_CONTACTS_PATH = '/contacts';

export type NewContact = Omit<StoreContact, 'id'>;

export interface GetContactsParams {
  storeId: string;
  contactTypeIds: number[];
}

/** A refusal fails with the back end's own record, whose `message` tells the reasons apart. */
function failWithAnswer(error: unknown): never {
  throw (isAxiosError(error) && error.response?.data) || error;
}

export const apiContactsRepository = {
  async getContacts({storeId, contactTypeIds}: GetContactsParams) {
    const params = {contactTypeId: contactTypeIds};
    const {data} = await coreApi
      .get<StoreContact[]>(`${GET_CONTACTS_PATH}/${storeId}`, {params})
      .catch(failWithAnswer);
    return data;
  },

  /** The same key again stores nothing new. */
  async addContact(contact: NewContact, storeId: string, submitKey: string) {
    const body = {...contact, originId: ORIGIN_TYPE_ID.APP};
    const {data} = await coreApi
      .post<StoreContact[]>(`${GET_CONTACTS_PATH}/${storeId}`, body, {headers: {'Idempotency-Key': submitKey}})
      .catch(failWithAnswer);
    return {id: data[0]!.id, contact};
  },

  async editContact(contact: StoreContact, storeId: string) {
    const {data} = await coreApi
      .patch(`${GET_CONTACTS_PATH}/${storeId}/${contact.id}`, contact)
      .catch(failWithAnswer);
    return data;
  },

  async deleteContact(contact: StoreContact, storeId: string) {
    await coreApi.delete(`${GET_CONTACTS_PATH}/${storeId}/${contact.id}`, contact);
  },
};

export type ContactsRepository = typeof apiContactsRepository;

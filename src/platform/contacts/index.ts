import {Contact, ContactField} from 'expo-contacts';
import {permissions} from '@/platform/permissions';
import type {Contacts} from './types';

export const contacts: Contacts = {
  askForAccess: () => permissions.request('contacts'),
  async getAll() {
    const people = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.GIVEN_NAME, ContactField.PHONES]);
    return people.map(({id, fullName, givenName, phones}) => ({
      id,
      displayName: fullName ?? undefined,
      givenName: givenName ?? undefined,
      phoneNumbers: phones.flatMap(({number}) => number ?? []),
    }));
  },
};

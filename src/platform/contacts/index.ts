import {Contact, ContactField} from 'expo-contacts';
import type {Contacts} from './types';

export const contacts: Contacts = {
  isAvailable: true,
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

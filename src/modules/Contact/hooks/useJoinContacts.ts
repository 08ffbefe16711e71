import type {ContactDebtsGroup} from '@/modules/Contact/types';
import {useGetContacts} from './useGetContacts';

/** Adds to each group the record of its contact, which a deleted one no longer has. */
export function useJoinContacts(groups: ContactDebtsGroup[]): ContactDebtsGroup[] {
  const {data: contacts} = useGetContacts();
  const contactsById = new Map(contacts.map((contact) => [contact.id, contact]));

  return groups.map((group) => ({...group, contact: contactsById.get(group.contactId)}));
}

import {useGetContacts} from './useGetContacts';

/** Finds contacts of the store, of either kind. For a single id, `contact` is the one that has it. */
export function useGetContactsByIds({contactIds}: {contactIds?: string | string[] | null}) {
  const {data, isLoading, isError, refetch} = useGetContacts();
  const wanted = new Set(Array.isArray(contactIds) ? contactIds : [contactIds]);
  const contacts = data.filter(({id}) => wanted.has(id));

  return {contacts, contact: Array.isArray(contactIds) ? undefined : contacts.at(0), isLoading, isError, refetch};
}

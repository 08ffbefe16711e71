import {useRoute, type RouteProp} from '@react-navigation/native';
import {useGetContactsByIds} from '@/modules/Contact/hooks/useGetContactsByIds';
import type {Screens} from '@/modules/core/navigation/ScreenProps';

/** Whose debts are open. The record is that of now; a contact who was deleted has none. */
export function useDebtContact() {
  const {params} = useRoute<RouteProp<Record<string, Partial<Screens['DebtDetail']> | undefined>>>();
  const debt = params?.debt;
  const contactId = debt?.contactId ?? '';
  const {contact = debt?.contact} = useGetContactsByIds({contactIds: contactId});

  return {contactId, contact, contactName: contact?.name ?? debt?.contactName ?? ''};
}

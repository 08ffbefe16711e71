import {orchestrator} from '@/modules/core/http/apiClients';
import type {SessionUser} from '@/modules/core/session/Session';

export type AccountContact = Pick<SessionUser, 'phone' | 'email'>;

/** Closes the account for good. */
export const deleteAccountService = async ({phone, email}: AccountContact, key: string) => {
  await orchestrator.post('/users/deactivate', {phone, email}, {key});
};

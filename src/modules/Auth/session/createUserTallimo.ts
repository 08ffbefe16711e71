import {UserProvider} from '@/modules/Auth/repositories/UserProvider';
import {snakeCaseKeys} from '@/modules/Auth/utils/snakeCaseKeys';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import type {SessionUser} from '@/modules/core/session/Session';
import type {Country} from '@/modules/core/tables/countries';
import {apiUserRepository, type Registration} from '@/modules/core/user/apiUserRepository';
import {addUser} from '@/modules/core/user/useCases';
import {device} from '@/platform/device';
import type {Account} from '@/platform/identity/types';
import {SignInMethods} from './signInMethods';

interface NewUser {
  account: Account;
  signInMethod: string;
  countryId: number;
  countries: Country[];
}

function reportSignUp({id, uid, country_id}: SessionUser, method: string, countries: Country[]) {
  const country = countries.find((listed) => listed.id === country_id)?.name ?? 'not country';
  NewGlobalEvent({
    AnalyticsEvents: [{predefinedFx: 'logSignUp', args: {method}}],
    SingularEvents: [
      {eventName: 'first_login', args: {method, user_id: id, uid, country}},
      {eventName: 'user_registered'},
    ],
  });
}

/** The back end's record of the account's user, who is registered on the first sign-in. */
export async function createUserTallimo({account, signInMethod, countryId, countries}: NewUser) {
  const registration: Registration = {
    uid: account.uid,
    countryId,
    firstName: account.displayName,
    lastName: '',
    imageUrl: account.photoURL,
    lastVersion: device.appVersion,
    ...(signInMethod === SignInMethods.PHONE ? {phone: account.phoneNumber} : {email: account.email}),
    messageToken: '',
  };
  const withAnswer = (answer: object) =>
    ({...snakeCaseKeys(registration), ...snakeCaseKeys(answer)}) as unknown as SessionUser;

  try {
    const knownUser = await UserProvider.getUser(account.uid);
    if (knownUser.id) return withAnswer(knownUser);

    const user = withAnswer(await addUser(apiUserRepository)(registration));
    reportSignUp(user, signInMethod, countries);
    return user;
  } catch (cause) {
    throw new Error('Error creating user', {cause});
  }
}

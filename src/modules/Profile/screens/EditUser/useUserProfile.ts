import {useTranslation} from 'react-i18next';
import type {UserChanges, UserProfile} from '@/modules/core/user/apiUserRepository';
import {useUpdateUser} from '@/modules/core/user/useUpdateUser';
import {useWrite} from '@/modules/core/writes/useWrite';
import {identity} from '@/platform/identity';
import type {UserProfileValues} from './useUserProfileForm';

/** The number or address that somebody signs in with is theirs for good. */
function findSignInField() {
  const account = identity.currentAccount();
  const hasPhone = account?.providerData.some(({providerId}) => providerId === 'phone') ?? true;
  return hasPhone ? 'phone' : 'email';
}

/** Saves the user's own data. */
export function useUserProfile(profile: UserProfile) {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile.alerts'});
  const {updateUser} = useUpdateUser();
  const signInField = findSignInField();

  const {write, isWriting} = useWrite({
    run: (change: {data: UserChanges; seen: UserChanges}, steps) =>
      steps.run(updateUser, {...change, userId: profile.id}),
    refreshes: 'nothing',
    successToast: t('success'),
    failureToast: t('error'),
  });

  const upsertUserProfile = (values: UserProfileValues, seen: UserProfileValues) => {
    const {[signInField]: _signIn, ...others} = values;
    // The back end takes no null, so what was never filled in stays away.
    const isKnown = ([name, value]: [string, unknown]) => value || profile[name as keyof UserProfile];
    return write({data: Object.fromEntries(Object.entries(others).filter(isKnown)), seen});
  };

  return {signInField, upsertUserProfile, isLoading: isWriting};
}

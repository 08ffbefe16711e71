import {useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import type {UserProfile} from '@/modules/core/user/apiUserRepository';
import {useUpdateUser} from '@/modules/core/user/useUpdateUser';
import {useWrite} from '@/modules/core/writes/useWrite';
import {userProfileKey} from '@/modules/Profile/hooks/useGetUserProfile';
import {identity} from '@/platform/identity';
import type {UserProfileValues} from './useUserProfileForm';

/** The number or address that somebody signs in with is theirs for good. */
function findSignInField() {
  const account = identity.currentAccount();
  const hasPhone = account?.providerData.some(({providerId}) => providerId === 'phone') ?? true;
  return hasPhone ? 'phone' : 'email';
}

interface UserProfileOptions {
  profile: UserProfile;
  onSaved: (values: UserProfileValues) => void;
}

/** Saves the user's own data. */
export function useUserProfile({profile, onSaved}: UserProfileOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile.alerts'});
  const queryClient = useQueryClient();
  const {updateUser} = useUpdateUser();
  const signInField = findSignInField();

  const toChanges = ({[signInField]: _signIn, ...others}: UserProfileValues) => {
    // The back end takes no null, so what was never filled in stays away.
    const isKnown = ([name, value]: [string, unknown]) => value || profile[name as keyof UserProfile];
    return Object.fromEntries(Object.entries(others).filter(isKnown));
  };

  const {write, isWriting} = useWrite({
    run: ({values, seen}: {values: UserProfileValues; seen: UserProfileValues}, steps) =>
      steps.run(updateUser, {data: toChanges(values), seen, userId: profile.id}),
    refreshes: 'nothing',
    successToast: t('success'),
    failureToast: t('error'),
    onSuccess(_answer, {values}) {
      queryClient.setQueryData(userProfileKey(profile.id), {...profile, ...values});
      onSaved(values);
    },
  });

  return {
    signInField,
    upsertUserProfile: (values: UserProfileValues, seen: UserProfileValues) => write({values, seen}),
    isLoading: isWriting,
  };
}

import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import {useGetUserProfile} from '@/modules/Profile/hooks/useGetUserProfile';
import {UserProfileForm} from './UserProfileForm';

/** The signed-in user's own data. */
export function UserProfile() {
  const {data: profile, isError, refetch} = useGetUserProfile();

  if (!profile) return <LoadStatus isError={isError} refetch={refetch} />;
  return <UserProfileForm profile={profile} />;
}

import {LoadStatus} from '@/modules/Employees/components/LoadStatus';
import {useGetUserProfile} from '@/modules/Employees/hooks/useGetUserProfile';
import {UserProfileForm} from './UserProfileForm';

/** The signed-in user's own data. */
export function UserProfile() {
  const {data: profile, isError, refetch} = useGetUserProfile();

  if (!profile) return <LoadStatus isError={isError} refetch={refetch} />;
  return <UserProfileForm profile={profile} />;
}

import {useEffect} from 'react';
import {create} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {UserProfile} from '@/modules/core/user/apiUserRepository';
import {useGetUserProfile} from './useGetUserProfile';

type HeaderUser = Partial<Pick<UserProfile, 'firstName' | 'lastName' | 'phone'>>;

interface UserStore {
  user: HeaderUser;
  /** Fields that aren't given stay as they are. */
  setUser(user: HeaderUser): void;
}

/** The user as the head of the profile shows them. */
export const useUserStore = create<UserStore>((set) => ({
  user: {},
  setUser: (changes) => set(({user}) => ({user: {...user, ...changes}})),
}));

onSessionEnd(() => useUserStore.setState({user: {}}));

/** Fills the store from the user's record, and again whenever that changes. */
export function useFollowUserProfile() {
  const {data: profile} = useGetUserProfile();
  const {setUser} = useUserStore.getState();

  useEffect(() => {
    if (!profile?.id) return;
    const {firstName, lastName, phone} = profile;
    setUser({firstName, lastName, phone});
  }, [profile, setUser]);
}

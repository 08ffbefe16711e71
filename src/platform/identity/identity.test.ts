/*
 * Checks that a damaged stored account counts as nobody and does not stand in the way of the next
 * sign-in.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Jest lifts jest.mock above this line and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockUser = {uid: 'ana', providerData: [], getIdToken: async () => 'token of ana'};
jest.mock('./client', () => {
  const auth = {
    currentUser: null as typeof mockUser | null,
    authStateReady: async () => {},
    onAuthStateChanged: () => () => {},
  };
  // Sets currentUser as well, because getToken reads the token from there.
  const signInWithCustomToken = async () => ({user: (auth.currentUser = mockUser)});
  return {auth, signInWithCustomToken};
});

it('lets somebody sign in after the stored account was damaged', async () => {
  await AsyncStorage.setItem('platform:account', '{"uid":"an');
  const {identity} = jest.requireActual<typeof import('.')>('.');
  expect(await identity.ready()).toBeNull();

  await identity.signInWithCustomToken('for ana');
  expect(await identity.getToken()).toBe('token of ana');
});

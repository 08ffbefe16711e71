import {notifyManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import type {FirstTimes} from '@/modules/core/session/Session';
import {useSession, type Session} from '@/modules/core/session/SessionContext';
import {getUserFirstTimes} from '@/modules/core/user/userFirstTimes';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';
import {useModalManager} from './useModalManager';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({navigate: mockNavigate})}));
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: jest.fn()}));
jest.mock('@/modules/Onboarding/hooks/useNewOnboarding', () => ({useNewOnboarding: jest.fn()}));
jest.mock('@/modules/core/user/userFirstTimes', () => ({getUserFirstTimes: jest.fn()}));

notifyManager.setScheduler(queueMicrotask);
afterEach(() => queryClient.clear());

const COLOMBIA = 1;
const BRASIL = 18;
const toured = {home_walkthrough_showed: true};

interface Case {
  who: string;
  isAsked?: boolean;
  country?: number;
  isNewOnboardingEnabled?: boolean;
  /** What the back end knows; nothing when it doesn't answer. */
  seen?: FirstTimes;
}

it.each<Case>([
  {who: 'knows the app', seen: toured, isAsked: true},
  {who: 'has agreed', seen: {...toured, legalModalNotifications: true}},
  {who: 'is new to the app', seen: {}},
  {who: 'was asked in the guided set-up', seen: toured, isNewOnboardingEnabled: true},
  {who: 'lives elsewhere', seen: toured, country: BRASIL},
  {who: 'may have agreed'},
])('asks about notifications whoever $who: $isAsked', async (person) => {
  const {isAsked = false, country = COLOMBIA, isNewOnboardingEnabled = false, seen} = person;
  const session = {user: {id: 'u1', country_id: country}, firstTimes: seen ?? toured, setFirstTimes: () => {}};
  jest.mocked(useSession).mockReturnValue(session as unknown as Session);
  jest.mocked(useNewOnboarding).mockReturnValue({isNewOnboardingEnabled});
  jest.mocked(getUserFirstTimes).mockImplementation(async () => seen ?? Promise.reject(new Error('No answer')));
  mockNavigate.mockClear();

  renderHook(useModalManager, {
    wrapper: ({children}) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(mockNavigate.mock.calls).toEqual(isAsked ? [['legalNotification']] : []);
});

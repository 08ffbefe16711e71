import {render} from '@testing-library/react-native';
import {createElement} from 'react';
import {checkForUpdateAsync, fetchUpdateAsync, reloadAsync} from 'expo-updates';
import {appState} from '../appState';
import {followUpdates} from './followUpdates';
import {updates} from '.';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

let changeActivity: Parameters<typeof appState.addListener>[0];

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  changeActivity = () => {};
  jest.spyOn(appState, 'addListener').mockImplementation((listener) => {
    changeActivity = listener;
    return () => {};
  });
});
afterEach(() => jest.useRealTimers());

async function leaveFor(seconds: number) {
  changeActivity('background');
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  changeActivity('active');
  await jest.advanceTimersByTimeAsync(0);
}

const offer = (metadata: object) =>
  jest.mocked(checkForUpdateAsync).mockResolvedValue({isAvailable: true, manifest: {metadata}} as never);

it('installs an ordinary update on a later return, after ten seconds away', async () => {
  offer({});
  followUpdates(10);

  await leaveFor(60);
  expect(fetchUpdateAsync).toHaveBeenCalled();
  await leaveFor(9);
  expect(reloadAsync).not.toHaveBeenCalled();
  await leaveFor(10);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});

it('installs a mandatory update at once', async () => {
  offer({mandatory: 'true'});
  followUpdates(10);

  await leaveFor(1);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});

it('looks for updates in a build that takes them', async () => {
  const options = {checkOn: 'resume', install: 'onNextResume', installMandatory: 'immediately'} as const;
  render(createElement(updates.wrapRoot({...options, minimumBackgroundSeconds: 10})(() => null)));

  await leaveFor(1);
  expect(checkForUpdateAsync).toHaveBeenCalled();
});

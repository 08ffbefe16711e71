import {act} from '@testing-library/react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {identity} from '@/platform/identity';
import {signIn} from '@/testing/identity';
import {answerWith, renderHookInApp} from '@/testing/renderInApp';
import {useSocialEntry} from './useSocialEntry';

const CHECK = 'GET /orchestrator/users/get-by-uid/ana';
const known = {data: {exists: true}};
const unknown = {status: 400};

const signInWithGoogle = jest.spyOn(identity, 'signInWithGoogle');
const deleteAccount = jest.spyOn(identity, 'deleteAccount');

it.each([
  {source: 'signin' as const, isNew: false, check: known, outcome: 'letIn'},
  {source: 'signin' as const, isNew: false, check: unknown, outcome: 'refused'},
  {source: 'signin' as const, isNew: true, check: known, outcome: 'refused'},
  {source: 'signin' as const, isNew: false, check: {status: 500}, outcome: 'failed'},
  {source: 'signin' as const, isNew: false, check: {status: 0}, outcome: 'failed'},
  {source: 'signup' as const, isNew: true, check: {status: 500}, outcome: 'letIn'},
  // Its registration failed the first time.
  {source: 'signup' as const, isNew: false, check: unknown, outcome: 'letIn'},
  {source: 'signup' as const, isNew: false, check: known, outcome: 'refused'},
  {source: 'signup' as const, isNew: false, check: {status: 0}, outcome: 'failed'},
])('$source of an account (new: $isNew) that the back end answers with $check: $outcome', async (road) => {
  const {source, isNew, check, outcome} = road;
  answerWith({[CHECK]: [check]});
  deleteAccount.mockClear();
  signInWithGoogle.mockImplementation(async () => {
    signIn('ana');
    return {user: {uid: 'ana'}, additionalUserInfo: {isNewUser: isNew}};
  });

  const {result} = renderHookInApp(() => ({...useSocialEntry(source), ...useGlobalContext()}));
  expect(await act(() => result.current.enter('google'))).toBe(outcome);

  const isLetIn = outcome === 'letIn';
  expect(identity.currentAccount()?.uid).toBe(isLetIn ? 'ana' : undefined);
  if (isLetIn) expect(result.current.registered).toBe(true);
  expect(result.current.error).toEqual(outcome === 'failed' ? expect.stringMatching(/Ha ocurrido un error/) : '');
  // An account that signing in has just made would stand in the way of signing up.
  expect(deleteAccount).toHaveBeenCalledTimes(source === 'signin' && isNew ? 1 : 0);
});

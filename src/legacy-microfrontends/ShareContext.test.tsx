/*
 * Checks that a wallet hook gets its answer from the hooks handed to the provider.
 */
import {renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {InternalTallimoModules} from '@/modules/core/shell/embedded/InternalTallimoModules';
import {ShareContext, type HostHooks} from './ShareContext';
import {useSplitIO} from './Wallet/hooks/useSplitIO';

it('lets a module ask the hooks that it was given', () => {
  // Says yes only to 'report' together with 's1', so a true result needs both arguments to arrive.
  const useFlag: HostHooks['GET_SPLIT_IO'] = ({treatmentName, userId}) => ({
    clientStateOn: treatmentName === 'report' && userId === 's1',
    loading: false,
  });
  const hooks = {...InternalTallimoModules.hooks, GET_SPLIT_IO: useFlag};
  const wrapper = ({children}: {children: ReactNode}) => (
    <ShareContext.ShareContextProvider value={hooks}>{children}</ShareContext.ShareContextProvider>
  );

  // The caller gives trafficTypeId while the fake reads userId, so the differing answers show that
  // one becomes the other.
  const ask = (trafficTypeId: string) =>
    renderHook(() => useSplitIO({treatmentName: 'report', trafficTypeId}), {wrapper}).result.current;

  expect([ask('s1'), ask('s2')]).toEqual([true, false]);
});

import '@/modules/core/config/initConfig';
import type {ReactNode} from 'react';
import {ShareContext} from '@/legacy-microfrontends/ShareContext';
import {InternalTallimoModules} from './InternalTallimoModules';

export const {useShareContext} = ShareContext;

/** Gives the embedded modules the app's hooks. */
export function ShareContextProvider({children}: {children: ReactNode}) {
  return (
    <ShareContext.ShareContextProvider value={InternalTallimoModules.hooks}>
      {children}
    </ShareContext.ShareContextProvider>
  );
}

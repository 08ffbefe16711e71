import type {ReactNode} from 'react';
import {ShareContext} from '@/legacy-microfrontends/ShareContext';
import {ExternalTallimoModules} from './ExternalTallimoModules';
import {InternalTallimoModules} from './InternalTallimoModules';

export const {useShareContext} = ShareContext;

const hooks = {...InternalTallimoModules.hooks, ...ExternalTallimoModules.hooks};

/** Gives the embedded modules the app's hooks. */
export function ShareContextProvider({children}: {children: ReactNode}) {
  return <ShareContext.ShareContextProvider value={hooks}>{children}</ShareContext.ShareContextProvider>;
}

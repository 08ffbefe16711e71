/*
 * Shares the connection state with the components below: `isConnected` follows the platform's
 * listener, while `lowConnection` changes only through its setter.
 */
import {createContext, useContext, useEffect, useState, type ReactNode} from 'react';
import {connectivity} from '@/platform/connectivity';

export interface SyncContextValue {
  isConnected: boolean;
  lowConnection: boolean;
  setLowConnection(lowConnection: boolean): void;
  syncing: boolean;
  setSyncing(syncing?: boolean): void;
}

/**
 * Without a provider above, every field reads as undefined.
 */
export const Context = createContext({} as SyncContextValue);

export const useInternetConnection = () => useContext(Context);

const ignoreSyncing = () => {};

export function SyncContext({children}: {children: ReactNode}) {
  // Counts as online until the listener first reports.
  const [isConnected, setIsConnected] = useState(true);
  const [lowConnection, setLowConnection] = useState(false);

  useEffect(() => connectivity.addListener(setIsConnected), []);

  // `syncing` stays false, whatever is passed to `setSyncing`.
  const value = {isConnected, lowConnection, setLowConnection, syncing: false, setSyncing: ignoreSyncing};

  return <Context value={value}>{children}</Context>;
}

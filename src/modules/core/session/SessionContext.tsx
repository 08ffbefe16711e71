/*
 * Keeps the session in one reducer and hands its state, setters and permission check down through
 * one context. When it mounts, it loads the saved hint flags and the device id, each on its own,
 * so neither waits for the other. It also registers a reset that runs when the session ends, and
 * follows the account through `useSessionOwner`.
 */
import {createContext, useContext, useEffect, useReducer, type ReactNode} from 'react';
import {startProductAnalytics} from '@/modules/core/analytics/startProductAnalytics';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {productAnalytics} from '@/platform/productAnalytics';
import {onSessionEnd} from './onSessionEnd';
import type {FirstTimes, Session, SessionSetters, StartingSession} from './Session';
import {createSessionState, sessionReducer} from './sessionReducer';
import {useSessionOwner} from './useSessionOwner';

/**
 * Outside the provider a read gives undefined instead of an error, and calling a setter throws.
 */
export const SessionContext = createContext({} as StartingSession);

/** The session as the signed-in screens see it, with a user and a store. */
export const useSession = () => useContext(SessionContext) as Session;

/** The same session for what is also drawn while there is no user or store yet. */
export const useStartingSession = () => useContext(SessionContext);

export function SessionContextProvider({children}: {children: ReactNode}) {
  const {country} = useGlobalContext();
  // The commission counts on the first render only; a country that changes later does not reach
  // the state from here.
  const [state, dispatch] = useReducer(sessionReducer, country.payments?.tallimoCommission, createSessionState);

  // A failed read counts as nothing stored. Stored flags are laid over the starting ones, while
  // without them `payment_tab` turns true.
  useEffect(() => {
    jsonStorage
      .getItem<FirstTimes>(STORAGE_KEYS.firstTimes)
      .catch(() => null)
      .then((stored) => dispatch(stored ? {type: 'SET_FIRST_TIMES', payload: stored} : {type: 'RESET_FIRST_TIMES'}));
  }, []);

  // The device id is asked for once analytics has started. If either step fails, it stays null.
  useEffect(() => {
    startProductAnalytics()
      .then(() => productAnalytics.getDeviceId())
      .then(
        (deviceId) => dispatch({type: 'SET_DEVICE_ID', payload: deviceId}),
        () => {},
      );
  }, []);

  // `onSessionEnd` returns its removal, which React runs as the cleanup when the provider
  // unmounts.
  useEffect(() => onSessionEnd(() => dispatch({type: 'END_SESSION'})), []);
  useSessionOwner();

  const setters: SessionSetters = {
    setUser: (payload) => dispatch({type: 'SET_USER', payload}),
    setStore: (payload) => dispatch({type: 'SET_STORE', payload}),
    replaceStore: (storeId, replacement) => dispatch({type: 'REPLACE_STORE', payload: {storeId, replacement}}),
    setStores: (payload) => dispatch({type: 'SET_STORES', payload}),
    setStoreType: (payload) => dispatch({type: 'SET_STORE_TYPE', payload}),
    setUserType: (payload) => dispatch({type: 'SET_USER_TYPE', payload}),
    setPermissions: (payload) => dispatch({type: 'SET_PERMISSIONS', payload}),
    setFirstTimes: (payload) => dispatch({type: 'SET_FIRST_TIMES', payload}),
    setSelectedStore: (payload) => dispatch({type: 'SET_SELECTED_STORE', payload}),
    setPaymentsCommission: (payload) => dispatch({type: 'SET_PAYMENTS_COMMISSION', payload}),
  };
  const isPermissionGranted = (permission: string) => state.permissions.includes(permission);

  return <SessionContext value={{...state, ...setters, isPermissionGranted}}>{children}</SessionContext>;
}

import type {CountryStoreType} from '@/data/storeTypes/storeTypes';
import type {Store} from '@/modules/core/stores/Store';

export interface SessionUser {
  id: string;
  uid: string;
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
  phone?: string | null;
  country_id: number;
  image_url?: string | null;
  document?: string | null;
  last_version?: string | null;
  message_token?: string | null;
}

/** Hints and walkthroughs that the user has seen. */
export type FirstTimes = Record<string, unknown>;

export interface SessionState {
  user: SessionUser | null;
  store: Store | null;
  stores: Store[] | null;
  storeType: CountryStoreType | null;
  /** The user's role in the store. */
  userType: number | null;
  permissions: string[];
  firstTimes: FirstTimes;
  selectedStore: string | number;
  paymentsCommission: number;
  deviceId: string | null;
}

/** A store as it was saved, with its type where that may have changed. */
export type StoreReplacement = Pick<SessionState, 'store'> & Partial<Pick<SessionState, 'storeType'>>;

export interface SessionSetters {
  setUser(user: SessionUser | null): void;
  setStore(store: Store | null): void;
  /** Takes over what was saved of a store, as long as the user is still there. */
  replaceStore(storeId: string, replacement: StoreReplacement): void;
  setStores(stores: Store[] | null): void;
  setStoreType(storeType: CountryStoreType | null): void;
  setUserType(userType: number | null): void;
  setPermissions(permissions: string[]): void;
  /** Lays the given flags over the ones already set. */
  setFirstTimes(firstTimes: FirstTimes): void;
  setSelectedStore(selectedStore: string | number): void;
  setPaymentsCommission(paymentsCommission: number): void;
}

export type StartingSession = SessionState & SessionSetters & {isPermissionGranted(permission: string): boolean};

/** What the signed-in screens read: they open only once the user and the store are known. */
export interface Session extends StartingSession {
  user: SessionUser;
  store: Store;
  stores: Store[];
  userType: number;
}

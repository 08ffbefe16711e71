/*
 * Holds the rules by which the session state changes, without side effects. Most actions put their
 * payload into one field, found through a table; merging hint flags, replacing a store and ending
 * the session have cases of their own.
 */
import type {FirstTimes, SessionState, StoreReplacement} from './Session';

export const DEFAULT_TALLIMO_COMMISSION_VALUE = 2.99;

type FieldAction =
  | {type: 'SET_STORE'; payload: SessionState['store']}
  | {type: 'SET_STORES'; payload: SessionState['stores']}
  | {type: 'SET_SELECTED_STORE'; payload: SessionState['selectedStore']}
  | {type: 'SET_USER'; payload: SessionState['user']}
  | {type: 'SET_PERMISSIONS'; payload: SessionState['permissions']}
  | {type: 'SET_USER_TYPE'; payload: SessionState['userType']}
  | {type: 'SET_STORE_TYPE'; payload: SessionState['storeType']}
  | {type: 'SET_PAYMENTS_COMMISSION'; payload: SessionState['paymentsCommission']}
  | {type: 'SET_DEVICE_ID'; payload: SessionState['deviceId']};

export type SessionAction =
  | FieldAction
  | {type: 'REPLACE_STORE'; payload: {storeId: string; replacement: StoreReplacement}}
  | {type: 'SET_FIRST_TIMES'; payload: FirstTimes}
  | {type: 'RESET_FIRST_TIMES'}
  | {type: 'END_SESSION'};

/**
 * The Record type makes the compiler ask for an entry whenever a plain field action is added.
 */
const FIELDS: Record<FieldAction['type'], keyof SessionState> = {
  SET_STORE: 'store',
  SET_STORES: 'stores',
  SET_SELECTED_STORE: 'selectedStore',
  SET_USER: 'user',
  SET_PERMISSIONS: 'permissions',
  SET_USER_TYPE: 'userType',
  SET_STORE_TYPE: 'storeType',
  SET_PAYMENTS_COMMISSION: 'paymentsCommission',
  SET_DEVICE_ID: 'deviceId',
};

/**
 * Because of `||`, a commission of 0 falls back to 2.99 as a missing one does, while 3.5 is kept.
 */
export const createSessionState = (commissionOfCountry?: number): SessionState => ({
  user: null,
  store: null,
  stores: null,
  storeType: null,
  userType: null,
  permissions: [],
  firstTimes: {payment_tab: false, onboardingTransaction: true},
  selectedStore: 0,
  paymentsCommission: commissionOfCountry || DEFAULT_TALLIMO_COMMISSION_VALUE,
  deviceId: null,
});

export function sessionReducer(state: SessionState, action: SessionAction): SessionState {
  switch (action.type) {
    case 'SET_FIRST_TIMES':
      return {...state, firstTimes: {...state.firstTimes, ...action.payload}};
    // With no store chosen the ids differ and nothing changes. A replacement without `storeType`
    // leaves the current type in place.
    case 'REPLACE_STORE':
      // The user may have gone to another store while this one was being saved.
      return state.store?.id === action.payload.storeId ? {...state, ...action.payload.replacement} : state;
    case 'RESET_FIRST_TIMES':
      return {...state, firstTimes: {...state.firstTimes, payment_tab: true}};
    // Starts afresh but keeps the device id. `payment_tab` becomes true, as after a start without
    // stored flags.
    case 'END_SESSION': {
      const {firstTimes, ...fresh} = createSessionState();
      return {...fresh, firstTimes: {...firstTimes, payment_tab: true}, deviceId: state.deviceId};
    }
    default: {
      const field = FIELDS[action.type];
      // An identical value returns the same state object, so React can skip the update. Arrays are
      // compared by reference, so a new list with equal items counts as a change.
      return state[field] === action.payload ? state : {...state, [field]: action.payload};
    }
  }
}

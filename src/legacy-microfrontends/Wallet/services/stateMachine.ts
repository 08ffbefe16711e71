export const STATES = {
  IDLE: 'IDLE',
  LOADING: 'LOADING',
  LOADED: 'LOADED',
  ERROR: 'ERROR',
  ABORTED: 'ABORTED',
} as const;
type StateName = keyof typeof STATES;

export const EVENTS = {
  LOAD: 'LOAD',
  ABORT: 'ABORT',
  LOAD_SUCCESS: 'LOAD_SUCCESS',
  LOAD_ERROR: 'LOAD_ERROR',
} as const;

export type LoadEvent<Data> =
  {type: 'LOAD' | 'ABORT'} | {type: 'LOAD_SUCCESS'; data: Data} | {type: 'LOAD_ERROR'; data: unknown};

export interface LoadState<Data> {
  name: StateName;
  /** What led here. */
  event?: LoadEvent<Data>;
  /** The last good answer. It outlives further loads, but not a failed one. */
  persistedData?: Data;
}

const transitions: Record<StateName, Partial<Record<keyof typeof EVENTS, StateName>>> = {
  IDLE: {LOAD: 'LOADING'},
  LOADING: {ABORT: 'ABORTED', LOAD_SUCCESS: 'LOADED', LOAD_ERROR: 'ERROR'},
  LOADED: {LOAD: 'LOADING'},
  ERROR: {LOAD: 'LOADING'},
  ABORTED: {LOAD: 'LOADING'},
};

/** An event that a state doesn't know changes nothing. */
export function stateMachine<Data>(state: LoadState<Data>, event: LoadEvent<Data>): LoadState<Data> {
  const name = transitions[state.name][event.type];
  if (!name) return state;

  const {persistedData} = state;
  if (event.type === 'LOAD_SUCCESS') return {name, event, persistedData: event.data};
  return event.type === 'LOAD_ERROR' ? {name, event} : {name, event, persistedData};
}

import {useEffect, useEffectEvent, useReducer, useRef} from 'react';
import {useGlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import type {Session} from '@/modules/core/session/Session';
import {useSession} from '@/modules/core/session/SessionContext';
import {ApiExtraIncomeProvider, ApiOrchestratorProvider, ApiPaymentsProvider, ApiTallimoProvider} from './apiProviders';
import {generateMockData, type MockOptions} from './generateMockData';
import {reportError} from './reportError';
import {stateMachine, type LoadEvent, type LoadState} from './stateMachine';

export {STATES as SERVICE_HOOK_STATE} from './stateMachine';

export interface ServiceContext {
  api: ReturnType<typeof createClients>;
  session: Session;
  global: GlobalContextValue;
}

interface ServiceOptions extends MockOptions {
  /** Unless false, an answer's `data` member stands for the whole answer. */
  autoDataDiscovery?: boolean;
}

interface HookOptions<Args> {
  /** Unless false, the first load starts by itself. */
  onMount?: boolean;
  onMountArgs?: Args;
  useMockData?: boolean;
  /** Lets `query` reject when its load fails or another one takes its place. */
  throwOnErrors?: boolean;
}

export type ServiceHookResult<Args extends unknown[] = never, Result = unknown> = ReturnType<
  ReturnType<typeof createServiceHook<Args, Result>>
>;

/** What a newer load does to the one before. */
class FnAbortError extends Error {
  constructor() {
    super('aborted!');
  }
}

type Discovered<Result> = Result extends {data: infer Data} ? Data : Result;

/** Turns a request into a hook that loads it, again on demand, and tells how that goes. */
export function createServiceHook<Args extends unknown[], Result>(
  service: (context: ServiceContext, ...args: Args) => Result | Promise<Result>,
  {autoDataDiscovery = true, ...mockOptions}: ServiceOptions = {},
) {
  type Data = Discovered<Result>;

  const discover = (result: Result) => {
    const inner = autoDataDiscovery && Object(result).data;
    return (inner || result) as Data;
  };

  return function useService({
    onMount = true,
    onMountArgs,
    useMockData = false,
    throwOnErrors = false,
  }: HookOptions<Args> = {}) {
    const session = useSession();
    const global = useGlobalContext();
    const [state, send] = useReducer(stateMachine<Data>, {name: 'IDLE'} as LoadState<Data>);
    const abort = useRef<() => void>(undefined);

    const ask = async (args: Args) =>
      useMockData
        ? ((await generateMockData(mockOptions)) as Result)
        : service({api: createClients(session, global), session, global}, ...args);

    const query = async (...args: Args) => {
      abort.current?.();
      send({type: 'LOAD'});

      const aborted = new Promise<never>((_, reject) => {
        abort.current = () => {
          abort.current = undefined;
          send({type: 'ABORT'});
          reject(new FnAbortError());
        };
      });
      try {
        const result = await Promise.race([ask(args), aborted]);
        send({type: 'LOAD_SUCCESS', data: discover(result)});
        return result;
      } catch (error) {
        if (!(error instanceof FnAbortError)) {
          abort.current = undefined;
          send({type: 'LOAD_ERROR', data: error});
          reportError(error);
        }
        if (throwOnErrors) throw error;
      }
    };

    const load = useEffectEvent(() => void query(...(onMountArgs ?? ([] as unknown as Args))).catch(() => {}));
    useEffect(() => {
      if (onMount) load();
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, []);

    const viewState = readFlags(state);
    return {
      ...viewState,
      viewState,
      state,
      query,
      persistedData: state.persistedData,
    };
  };
}

export type ViewState<Data> = ReturnType<typeof readFlags<Data>>;

function readFlags<Data>({name, event}: {name: LoadState<Data>['name']; event?: LoadEvent<Data>}) {
  return {
    idle: name === 'IDLE',
    loading: name === 'LOADING' || name === 'IDLE',
    loadingNonIdle: name === 'LOADING',
    data: event?.type === 'LOAD_SUCCESS' ? event.data : null,
    error: event?.type === 'LOAD_ERROR' ? event.data : null,
    aborted: name === 'ABORTED',
  };
}

const createClients = ({user}: Session, {country}: GlobalContextValue) => ({
  tallimo: ApiTallimoProvider.getInstance(),
  orchestrator: ApiOrchestratorProvider.getInstance(),
  extraIncome: ApiExtraIncomeProvider.getInstance(user.id, country.id),
  payments: ApiPaymentsProvider.getInstance(),
});

import {useQuery} from '@tanstack/react-query';
import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useId, useRef, useState, type ComponentType} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {ScreenBoundary} from '@/modules/core/navigation/ScreenBoundary';
import {Logger} from '@/modules/core/reporting/Logger';
import {drawNode} from './drawView';
import type {RendererConfiguration} from './RendererConfiguration';
import {requestView} from './requestView';
import {useFetchForView, VIEW_FAMILY} from './useFetchForView';
import type {ViewName} from './viewLanguage';
import {viewSchema} from './viewSchema';

export interface ConsumerProps {
  view: ViewName;
  /** For which record or days the back end writes the view. */
  params?: Record<string, unknown>;
  /** Values of the device that the view may use when it is drawn. */
  props?: Record<string, unknown>;
  userId?: string;
  storeId?: string;
  /** Stands there until the view has arrived. */
  Consuming?: ComponentType;
  /** Stands there when the view couldn't be had or drawn. */
  Error?: ComponentType<{onRetry: () => void}>;
  /** The view is asked for again whenever one of these is another than before. */
  refetchOn?: unknown[];
  onLoadEnd?: () => void;
}

interface ServerViewProps<Shared> extends ConsumerProps {
  configuration: RendererConfiguration<Shared>;
  shared: Shared;
}

export function ServerView<Shared>({
  view,
  params = {},
  props = {},
  userId,
  storeId,
  Consuming,
  Error: Failed = DefaultError,
  refetchOn = [],
  onLoadEnd,
  configuration,
  shared,
}: ServerViewProps<Shared>) {
  const {isConnected} = useInternetConnection();
  const visit = useId();
  const {data, error, isFetching, refetch} = useQuery({
    queryKey: [VIEW_FAMILY, view, params, userId, storeId, visit],
    queryFn: () => requestView({view, params, userId, storeId}, configuration),
    // Without a connection the screen says so at once, and has its view as soon as there is one again.
    enabled: isConnected,
    networkMode: 'always',
    // Asking again wouldn't mend a malformed answer, so it is read after the request.
    select: readView,
    // A view holds tickets that move money, and sums that somebody is about to confirm. So none outlives its screen or
    // changes behind the user's back.
    gcTime: 0,
    staleTime: Infinity,
    meta: {persist: false},
  });
  useRepeatOn(refetchOn, refetch);
  useReport(error);
  const isInFront = useIsInFront();
  const fetch = useFetchForView({isInFront, refetch});

  const isLoaded = data !== undefined;
  useEffect(() => {
    if (isLoaded) onLoadEnd?.();
    // Only the end of the loading counts, not who wants to know of it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isLoaded]);

  const [attempt, setAttempt] = useState(0);
  const retry = async () => {
    await refetch();
    setAttempt((number) => number + 1);
  };
  if (!data) return isFetching ? Consuming && <Consuming /> : <Failed onRetry={retry} />;

  const vocabulary = {...configuration, actions: {...configuration.actions, fetch}};
  return (
    <ScreenBoundary key={attempt} name={view} fallback={<Failed onRetry={retry} />}>
      <Drawing draw={() => drawNode(data, {...vocabulary, native: props, shared, isInFront})} />
    </ScreenBoundary>
  );
}

const readView = (answer: unknown) => viewSchema.parse(answer);

/** Draws inside the boundary, so that a slip in the view doesn't take the screen with it. */
const Drawing = ({draw}: {draw: () => React.ReactNode}) => draw();

function DefaultError({onRetry}: {onRetry: () => void}) {
  return <GenericError onPress={onRetry} />;
}

function useRepeatOn(values: unknown[], repeat: () => unknown) {
  const earlier = useRef(values);
  useEffect(() => {
    const isSame =
      values.length === earlier.current.length && values.every((value, at) => value === earlier.current[at]);
    if (isSame) return;
    earlier.current = values;
    repeat();
  });
}

/** Also asked by answers that come after the view has gone. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => void (isThere.current = false);
  }, []);

  return () => isThere.current && navigation?.isFocused() !== false;
}

function useReport(error: unknown) {
  useEffect(() => {
    if (error) Logger.instance.error('WALLET_VIEW_ERROR', {error});
  }, [error]);
}

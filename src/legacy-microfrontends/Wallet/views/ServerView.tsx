import {useQuery} from '@tanstack/react-query';
import {useEffect, useRef, useState, type ComponentType} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {ScreenBoundary} from '@/modules/core/navigation/ScreenBoundary';
import {Logger} from '@/modules/core/reporting/Logger';
import {drawNode} from './drawView';
import type {RendererConfiguration} from './RendererConfiguration';
import {requestView} from './requestView';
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
  const {data, error, isFetching, refetch} = useQuery({
    queryKey: ['wallet-view', view, params, userId, storeId],
    queryFn: () => requestView({view, params, userId, storeId}, configuration),
    // Without a connection the screen says so at once, and has its view as soon as there is one again.
    enabled: isConnected,
    networkMode: 'always',
    // Asking again wouldn't mend a malformed answer, so it is read after the request.
    select: readView,
    // A view holds tickets that move money, so none outlives its screen. Asked for anew behind the user's back, it
    // would bring another key for a payout that may have gone through.
    gcTime: 0,
    staleTime: Infinity,
    meta: {persist: false},
  });
  useRepeatOn(refetchOn, refetch);
  useReport(error);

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

  return (
    <ScreenBoundary key={attempt} name={view} fallback={<Failed onRetry={retry} />}>
      <Drawing draw={() => drawNode(data, {...configuration, native: props, shared})} />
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

function useReport(error: unknown) {
  useEffect(() => {
    if (error) Logger.instance.error('WALLET_VIEW_ERROR', {error});
  }, [error]);
}

import type {ReactNode} from 'react';
import type {ViewState} from './createServiceHook';

interface CommonViewProps<Data> {
  state: ViewState<Data>;
  onLoading?: () => ReactNode;
  onError?: (error: unknown) => ReactNode;
  onData?: (data: Data | null) => ReactNode;
}

/** Draws what fits how far a load has come. */
export function CommonView<Data>({state, onLoading, onError, onData}: CommonViewProps<Data>) {
  if (state.loading) return onLoading?.();
  return state.error ? onError?.(state.error) : onData?.(state.data);
}

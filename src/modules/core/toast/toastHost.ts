import type {StyleProp, ViewStyle} from 'react-native';
import {create} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';

export interface HostedToast {
  id: string;
  text: string;
  type: 'normal' | 'success' | 'danger' | 'warning' | (string & {});
  duration: number;
  /** The close icon calls this with the toast's id. */
  onPress?: (id: string) => void;
  data?: {description?: string; containerStyle?: StyleProp<ViewStyle>};
}

export const useToastHost = create<{toasts: HostedToast[]}>(() => ({toasts: []}));

onSessionEnd(() => useToastHost.setState({toasts: []}));

let lastId = 0;

/** Shows a toast at the bottom of the screen and returns its id. */
export function showToast(text: string, options: Partial<Omit<HostedToast, 'id' | 'text'>> = {}) {
  const toast: HostedToast = {type: 'normal', duration: 5000, ...options, text, id: `toast-${++lastId}`};
  useToastHost.setState(({toasts}) => ({toasts: [...toasts, toast]}));
  return toast.id;
}

export function hideToast(id: string) {
  useToastHost.setState(({toasts}) => ({toasts: toasts.filter((toast) => toast.id !== id)}));
}

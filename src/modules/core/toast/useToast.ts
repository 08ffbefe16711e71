/*
 * Holds the app's single toast in a store and gives screens a hook to show and hide it. A new
 * toast replaces the open one, and one shared timer closes it and then calls onClose. Both
 * showToast and hideToast cancel that timer first, so onClose is called only when the time runs
 * out. The hook adds a delay that belongs to its screen: unmounting cancels a toast that is still
 * waiting, not one already shown.
 */
import {useEffect, useRef} from 'react';
import {create} from 'zustand';
import {useShallow} from 'zustand/react/shallow';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';

export const ToastType = {info: 'info', success: 'success', danger: 'danger', warn: 'warn'} as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export interface ToastState {
  isOpen: boolean;
  /** Milliseconds until it closes by itself; 0 keeps it open. */
  duration: number;
  title: string;
  description: string;
  type: ToastType;
  onClose?: () => void;
}

interface ToastStore {
  toast: ToastState;
  showToast(toast: Partial<Omit<ToastState, 'isOpen'>>): void;
  hideToast(): void;
}

/**
 * Each new toast is spread over this one, so fields it leaves out get these defaults and not those
 * of the toast before.
 */
const CLOSED_TOAST: ToastState = {isOpen: false, duration: 5000, title: '', description: '', type: 'info'};

/** What a slow reader takes for a letter. */
const READING_TIME = 70;

/**
 * The default duration is the minimum: 30 letters would need 2100 ms and get 5000, while 100
 * letters get 7000.
 */
const findDuration = ({title = '', description = ''}: Partial<ToastState>) =>
  Math.max(CLOSED_TOAST.duration, (title.length + description.length) * READING_TIME);

// One toast, one timer, however many screens are able to show it.
let closing: ReturnType<typeof setTimeout> | undefined;

export const useToastStore = create<ToastStore>((set) => ({
  toast: CLOSED_TOAST,
  showToast(changes) {
    clearTimeout(closing);
    // Only a missing duration is computed; a 0 must pass through, as it keeps the toast open.
    const duration = changes.duration ?? findDuration(changes);
    set({toast: {...CLOSED_TOAST, ...changes, duration, isOpen: true}});
    if (duration > 0) {
      closing = setTimeout(() => {
        // Closed before onClose is called, so that a toast shown from onClose isn't wiped out
        // again.
        set({toast: CLOSED_TOAST});
        changes.onClose?.();
      }, duration);
    }
  },
  hideToast() {
    clearTimeout(closing);
    set({toast: CLOSED_TOAST});
  },
}));

// A toast without a time limit would otherwise outlast the session.
onSessionEnd(() => useToastStore.getState().hideToast());

type ShowToast = Parameters<ToastStore['showToast']>[0] & {delay?: number};

/** The app's toast, which slides in at the top above every screen. */
export function useToast() {
  // The selector builds a new object each time; the shallow comparison keeps that from counting as
  // a change.
  const store = useToastStore(useShallow(({toast, showToast, hideToast}) => ({toast, showToast, hideToast})));
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pending.current), []);

  const showToast = ({delay, ...toast}: ShowToast) => {
    if (!delay) return store.showToast(toast);
    clearTimeout(pending.current);
    pending.current = setTimeout(() => store.showToast(toast), delay);
  };

  return {toast: store.toast, showToast, hideToast: store.hideToast};
}

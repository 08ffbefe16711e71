import {useEffect, useLayoutEffect, useState} from 'react';
import {Platform} from 'react-native';

// An iPhone drops a modal that opens while another one is still going away, and reports it as open.
const leaving = new Set<object>();
const waiting = new Set<() => void>();

/** For one that never came up, which isn't reported as gone either. */
const LONGEST_LEAVE_MS = 1000;

function onceOthersAreGone(open: () => void) {
  if (leaving.size === 0) open();
  else waiting.add(open);
  return () => void waiting.delete(open);
}

function startLeaving() {
  const modal = {};
  const end = () => {
    clearTimeout(timer);
    if (!leaving.delete(modal) || leaving.size > 0) return;
    const next = [...waiting];
    waiting.clear();
    next.forEach((open) => open());
  };
  const timer = setTimeout(end, LONGEST_LEAVE_MS);
  leaving.add(modal);
  return end;
}

/** Whether a modal may open now. */
export function useModalTurn(isWanted: boolean) {
  const [hasTurn, setHasTurn] = useState(false);

  // After the layout effects, by which those that close in the same update have told so.
  useEffect(() => {
    if (!isWanted) return;
    const giveUp = onceOthersAreGone(() => setHasTurn(true));
    return () => {
      giveUp();
      setHasTurn(false);
    };
  }, [isWanted]);

  return isWanted && (hasTurn || Platform.OS !== 'ios');
}

/** Drawn in a modal, whose content stays on an iPhone until the system has taken it away. */
export function ModalPresence({isShown}: {isShown: boolean}) {
  useLayoutEffect(() => {
    if (!isShown && Platform.OS === 'ios') return startLeaving();
  }, [isShown]);

  return null;
}

/*
 * Listens on window in the capture phase and stops the event there, so an Escape keyup never gets
 * to handlers further down the page. Other keys pass through.
 */
import {useEffect, useEffectEvent} from 'react';

/** Takes the escape key before any sheet below does. */
export function useEscape(onEscape: () => void) {
  const answerEscape = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onEscape();
  });

  useEffect(() => {
    const answer = (event: KeyboardEvent) => answerEscape(event);
    window.addEventListener('keyup', answer, {capture: true});
    return () => window.removeEventListener('keyup', answer, {capture: true});
  }, []);
}

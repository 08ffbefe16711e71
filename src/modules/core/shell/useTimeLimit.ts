import {useEffect, useState} from 'react';

/** Tells when something has been going on for too long. */
export function useTimeLimit(isRunning: boolean, milliseconds: number) {
  const [round, setRound] = useState(0);
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setIsOverdue(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isRunning, milliseconds, round]);

  return {isOverdue: isRunning && isOverdue, startAgain: () => setRound(round + 1)};
}

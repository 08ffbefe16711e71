import {useEffect, useState} from 'react';

/** Seconds that are left. It reads the clock, since timers stand still while the user is in another app. */
export function useCountdown(seconds: number) {
  const [now, setNow] = useState(Date.now);
  const [endsAt, setEndsAt] = useState(now + seconds * 1000);
  const secondsLeft = Math.max(0, Math.ceil((endsAt - now) / 1000));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning, endsAt]);

  const restart = () => {
    const start = Date.now();
    setNow(start);
    setEndsAt(start + seconds * 1000);
  };

  return {secondsLeft, restart};
}

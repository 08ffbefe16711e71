import {useEffect, useState} from 'react';

/** Follows a value once it has stayed the same for a while. */
export function useDebounce<Value>(value: Value, delay: number) {
  const [settled, setSettled] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return settled;
}

import {useState} from 'react';
import {useOnReturn} from '@/modules/core/navigation/useOnReturn';

/** Another value each time the screen comes back to the front, for what is to be loaded again then. */
export function useReturnKey() {
  const [key, setKey] = useState(0);
  useOnReturn(() => setKey((visits) => visits + 1));

  return key;
}

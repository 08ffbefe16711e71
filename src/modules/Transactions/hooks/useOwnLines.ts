import {useLayoutEffect} from 'react';
import {transactionStore} from '@/modules/Cart/transactionStore';

/** Products chosen for another sale or expense don't belong to the one of this form, nor its own to the next. */
export const useOwnLines = () =>
  useLayoutEffect(() => {
    const {resetState} = transactionStore.getState();
    resetState();
    return resetState;
  }, []);

import {useEffect, useEffectEvent, useRef} from 'react';
import {transactionStore, useTransactionStore} from '@/modules/Cart/transactionStore';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';

interface Named {
  getName: () => string | undefined;
  setName: (name: string) => void;
}

/** Names a sale or an expense after its products, until the user gives it another name. */
export function useNameAfterLines({getName, setName}: Named) {
  const {linesText} = useTransactionStore(({productsSelected, variantsSelected}) => ({
    linesText: generateProductDescription({products: productsSelected, variants: variantsSelected}),
  }));
  const lastText = useRef('');

  const follow = useEffectEvent(() => {
    const name = getName() ?? '';
    // What another phone has changed comes with its name.
    const isChosenHere = !transactionStore.getState().areLinesRecorded;
    if (name === lastText.current && (isChosenHere || !name)) setName(linesText);
    lastText.current = linesText;
  });
  useEffect(() => follow(), [linesText]);
}

import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {isSameText} from '@/modules/core/utils/isSameText';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProducts} from '@/modules/Inventory/repositories/useCases';
import type {Product} from '@/modules/Inventory/types';
import {inTime} from '@/platform/shared/inTime';

const TYPING_PAUSE = 800;
const LONGEST_CHECK = 3000;

/** Waits until a name stands for a while, and tells whether it still does. */
function createTypingPause() {
  let typed: {name: string; pause: Promise<void>} | undefined;

  return async (name: string) => {
    if (typed?.name !== name) {
      typed = {name, pause: new Promise((resolve) => setTimeout(resolve, TYPING_PAUSE))};
    }
    await typed.pause;
    return typed.name === name;
  };
}

/** Finds out whether the store has another product of that name. */
export function useVerifyProductNameExists({product}: {product?: Pick<Product, 'id' | 'name'>} = {}) {
  const queryClient = useQueryClient();
  const {store} = useSession();
  const [isStillTyped] = useState(createTypingPause);
  // Once free, a name stays free for this form: it may have stored the product itself, with the answer lost.
  const [freeNames] = useState(() => new Set<string>());

  async function verifyProductNameExists(name: string) {
    if (!name || name === product?.name || freeNames.has(name)) return false;
    // The field holds another name by now, whose own check decides.
    if (!(await isStillTyped(name))) return true;
    try {
      const search = queryClient.fetchQuery({
        queryKey: ['validate-product-name', store.id, name],
        // An absent answer can't be cached.
        queryFn: async () => (await getProducts(apiProductsRepository)({storeId: store.id, search: name})) ?? [],
        // Without an answer the form goes on, and the save tells what is wrong.
        retry: false,
        networkMode: 'always',
        staleTime: Infinity,
        gcTime: 60_000,
        meta: {persist: false},
      });
      const products = await inTime(search, LONGEST_CHECK);
      const isTaken = products.some((other) => other.id !== product?.id && isSameText(other.name, name));
      if (!isTaken) freeNames.add(name);
      return isTaken;
    } catch {
      // Saving reports its own failure.
      return false;
    }
  }

  return {verifyProductNameExists};
}

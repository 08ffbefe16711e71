import type {QueryClient} from '@tanstack/react-query';
import {t} from 'i18next';
import {ToastType, useToastStore} from '@/modules/core/toast/useToast';
import {apiWritesRepository} from './apiWritesRepository';

/** How often the app asks what became of a write that nobody will press for again. */
const QUESTIONS = 10;

/** Keeps writes from arriving late, and gives whether one of them was stored. */
export async function closeWrites(keys: string[], queryClient: QueryClient) {
  const close = (key: string) =>
    queryClient.fetchQuery({
      queryKey: ['closed-write', key],
      queryFn: () => apiWritesRepository.close(key),
      retry: QUESTIONS,
      gcTime: 0,
      meta: {persist: false},
    });
  const answers = await Promise.allSettled(keys.map(close));
  return answers.some((answer) => answer.status === 'fulfilled' && answer.value.stored);
}

export const tellOfStored = () =>
  useToastStore.getState().showToast({
    type: ToastType.info,
    title: t('writes.doneAfterAll'),
    description: t('writes.lookFirst'),
  });

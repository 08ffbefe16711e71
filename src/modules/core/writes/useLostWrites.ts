import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent} from 'react';
import {closeWrites, tellOfStored} from './closeWrites';
import {openWrites} from './openWrites';

/** Finds out what became of the writes during which the app was closed or reloaded. */
export function useLostWrites() {
  const queryClient = useQueryClient();

  const settle = useEffectEvent(async () => {
    const hasStored = await closeWrites(await openWrites.findLost(), queryClient);
    if (!hasStored) return;
    void queryClient.invalidateQueries();
    tellOfStored();
  });
  useEffect(() => void settle(), []);
}

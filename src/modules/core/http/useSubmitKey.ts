import {useRef} from 'react';
import {getUUID} from '@/modules/core/utils/getUUID';

/** Ids and the time at the end of a concept are made afresh for each press; they don't make it another submit. */
const describe = (data: unknown) =>
  JSON.stringify(data, (name, value) => {
    if (name === 'id') return undefined;
    return name === 'description' && typeof value === 'string' ? value.replace(/\d{8,}$/, '') : value;
  });

/**
 * Gives each submit of a form its `Idempotency-Key`. A failed one may have been stored all the same when only its
 * answer was lost: pressing again with the same data sends the same key, and the back end stores nothing twice.
 */
export function useSubmitKey() {
  const failed = useRef<{data: string; key: string}>(undefined);

  return async <Answer>(data: unknown, send: (submitKey: string) => Promise<Answer>) => {
    const text = describe(data);
    const key = failed.current?.data === text ? failed.current.key : getUUID();
    failed.current = {data: text, key};
    const answer = await send(key);
    failed.current = undefined;
    return answer;
  };
}

import type {AxiosError} from 'axios';

// Read by its marks, as the start of the app does without the library.
const isAnswered = (error: unknown): error is Required<AxiosError> =>
  error instanceof Error && 'isAxiosError' in error && 'response' in error && Boolean(error.response);

/** The status with which the back end answered, also when a repository has wrapped the error and kept its `cause`. */
export function readStatus(error: unknown): number | undefined {
  if (isAnswered(error)) return error.response.status;
  return error instanceof Error ? readStatus(error.cause) : undefined;
}

const UNCLEAR = [401, 408, 429];

/** Whether the back end has said no. Without its word, a write may have been stored all the same. */
export function isRefused(error: unknown) {
  const status = readStatus(error) ?? 0;
  return status >= 400 && status < 500 && !UNCLEAR.includes(status);
}

const readCode = (error: unknown): string | undefined => {
  if (isAnswered(error)) return (error.response.data as {code?: string} | undefined)?.code;
  return error instanceof Error ? readCode(error.cause) : undefined;
};

/** Whether the back end has said no for this reason, of which it tells by a code. */
export const isRefusedFor = (code: string, error: unknown) => readCode(error) === code;

/** Whether the user lacks the right. What nobody may do is refused with a code. */
export const isRightMissing = (error: unknown) => readStatus(error) === 403 && !readCode(error);

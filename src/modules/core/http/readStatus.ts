import type {AxiosError} from 'axios';

/** Read by its marks, as the start of the app does without the library. */
export const isRequestError = (error: unknown): error is AxiosError =>
  error instanceof Error && 'isAxiosError' in error;

const isAnswered = (error: unknown): error is Required<AxiosError> => isRequestError(error) && Boolean(error.response);

/** Whether the request or its answer was lost on the way. */
export const isUnanswered = (error: unknown): boolean =>
  isRequestError(error) ? !error.response : error instanceof Error && isUnanswered(error.cause);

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

/** Whether the record isn't there, mostly since somebody has deleted it. */
export const isGone = (error: unknown) => readStatus(error) === 404;

/** Whether the user has lost a right, or the store itself: by a dismissal, say, or because it was deleted. */
export const isShutOut = (error: unknown) => readStatus(error) === 403 || isGone(error);

interface Refusal {
  code?: string;
  /** What the fields hold that somebody else has changed. */
  now?: object;
}

function readRefusal(error: unknown): Refusal | undefined {
  if (isAnswered(error)) return error.response.data as Refusal | undefined;
  return error instanceof Error ? readRefusal(error.cause) : undefined;
}

const readCode = (error: unknown) => readRefusal(error)?.code;

/** Whether the back end has said no for this reason, of which it tells by a code. */
export const isRefusedFor = (code: string, error: unknown) => readCode(error) === code;

/** Whether the user lacks the right. What nobody may do is refused with a code. */
export const isRightMissing = (error: unknown) => readStatus(error) === 403 && !readCode(error);

/** Whether a text has more letters than the back end keeps. */
export const isTooLong = (error: unknown) => readCode(error) === 'TOO_LONG';

/** What the fields of a change say by now, where it was refused because somebody else has changed them meanwhile. */
export const readChangedMeanwhile = (error: unknown) =>
  readCode(error) === 'CHANGED_MEANWHILE' ? readRefusal(error)?.now : undefined;

import {isRequestError} from '@/modules/core/http/readStatus';
import {crashLog} from '@/platform/crashLog';

/** A failed request carries what was sent, the user's data among it, so only its outcome is told. */
function describe(error: unknown) {
  if (!isRequestError(error)) return error instanceof Error ? error.message : String(error);
  const path = error.config?.url?.split('?')[0];
  return [error.message, error.config?.method, path].filter(Boolean).join(' ');
}

export class LoggerLocal {
  error(logType: string, {error}: {error: unknown}) {
    try {
      crashLog.recordError(new Error(`${logType}: ${describe(error)}`));
    } catch {
      // Whoever logs a failure is busy with it already.
    }
  }
}

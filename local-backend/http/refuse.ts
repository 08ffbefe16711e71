import {HTTPException} from 'hono/http-exception';
import type {ContentfulStatusCode} from 'hono/utils/http-status';

/** The code tells the app which refusal it is, where it has words of its own for it; some need more than that. */
export const refuse = (status: ContentfulStatusCode, message: string, code?: string, more?: object) =>
  new HTTPException(status, {message, cause: {code, ...more}});

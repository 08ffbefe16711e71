import {z} from 'zod';
import {refuse, type AppContext} from './access';

/** The body in the form that the schema asks for, or the answer 400 with the reason. */
export async function readBody<Schema extends z.ZodType>(c: AppContext, schema: Schema) {
  const body: unknown = await c.req.json().catch(() => {
    throw refuse(400, 'The body is no JSON');
  });
  return check(schema, body);
}

/** The query in the form that the schema asks for; lists are read with `readList`. */
export const readQuery = <Schema extends z.ZodType>(c: AppContext, schema: Schema) => check(schema, c.req.query());

function check<Schema extends z.ZodType>(schema: Schema, value: unknown) {
  const result = schema.safeParse(value);
  if (!result.success) throw refuse(400, z.prettifyError(result.error));
  return result.data;
}

/** A list in the query: `name=1&name=2`, `name[]=1` or `name[0]=1`. */
export function readList(c: AppContext, name: string) {
  return Object.entries(c.req.queries())
    .filter(([key]) => key === name || key.replace(/\[\d*\]$/, '') === name)
    .flatMap(([, values]) => values)
    .filter((value) => value !== '');
}

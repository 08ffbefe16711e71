import {z} from 'zod';
import type {AppContext} from './access';
import {refuse} from './refuse';

/**
 * What a schema has to name of a record that the app sends, all but the fields that are `Made` here: what it doesn't
 * name would be dropped, and the app told that it was saved.
 */
export type FieldsOf<Sent, Made extends keyof Sent = never> = Record<Exclude<keyof Sent, Made>, z.ZodType> &
  Record<string, z.ZodType>;

/** The body in the form that the schema asks for, or the answer 400 with the reason. */
export const readBody = async <Schema extends z.ZodType>(c: AppContext, schema: Schema) =>
  readJson(await c.req.text(), schema);

export function readJson<Schema extends z.ZodType>(text: string, schema: Schema) {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw refuse(400, 'The body is no JSON');
  }
  if (!isWithin(MOST_LEVELS, value)) throw refuse(400, 'The body is nested too deeply');
  return check(schema, value);
}

/** Much more than anybody needs, and much less than writing the value down again can stand. */
const MOST_LEVELS = 100;

const isWithin = (levels: number, value: unknown): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((member) => isWithin(levels - 1, member)));

/** What is written together, no more than all others can wait for. */
export const partsOf = <Schema extends z.ZodType>(schema: Schema) => z.array(schema).max(1_000);

/** Records of which there is at least one. */
export const listOf = <Schema extends z.ZodType>(schema: Schema) => partsOf(schema).min(1);

/** The query in the form that the schema asks for; lists are read with `readList`. */
export const readQuery = <Schema extends z.ZodType>(c: AppContext, schema: Schema) => check(schema, c.req.query());

function check<Schema extends z.ZodType>(schema: Schema, value: unknown) {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  // One body can hold half a million faults.
  throw refuse(400, z.prettifyError({issues: result.error.issues.slice(0, 10)}));
}

/** A list in the query: `name=1&name=2`, `name[]=1` or `name[0]=1`. */
export function readList(c: AppContext, name: string) {
  return Object.entries(c.req.queries())
    .filter(([key]) => key === name || key.replace(/\[\d*\]$/, '') === name)
    .flatMap(([, values]) => values)
    .filter((value) => value !== '');
}

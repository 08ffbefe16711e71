import {z} from 'zod';
import type {ViewNode} from './viewLanguage';

const marker = z.record(z.string().startsWith('$'), z.unknown());

/** The form of a description; which names it may use, `viewLanguage` says. */
export const viewSchema: z.ZodType<ViewNode> = z.object({
  type: z.string(),
  props: z.record(z.string(), z.json()).optional(),
  style: z.array(z.tuple([z.string()], z.union([z.string(), z.number()]))).optional(),
  children: z.array(z.union([z.string(), z.lazy(() => viewSchema), marker])).optional(),
}) as never;

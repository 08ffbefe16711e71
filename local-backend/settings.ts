import {existsSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {z} from 'zod';
import {StartError} from './StartError';

const root = resolve(__dirname, '..');

/** The environment, then the files that the app's own build reads. */
export function readSettings() {
  // A name that is already set stays, so the first file wins over the second.
  for (const file of ['.env.local', '.env']) {
    if (existsSync(join(root, file))) process.loadEnvFile(join(root, file));
  }
  const {data, error} = settingsSchema.safeParse(process.env);
  if (data) return data;
  const wrong = error.issues.map(
    ({path: [name], message}) => `${String(name)}=${process.env[String(name)] ?? ''} (${message})`,
  );
  throw new StartError(`The back end can't start with ${wrong.join(', ')}`);
}

const settingsSchema = z.object({
  PORT: z.coerce.number().int().min(0).max(65_535).default(8080),
  HOST: z.string().default('127.0.0.1'),
  DATA_DIR: z
    .string()
    .default('.data')
    .transform((folder) => resolve(root, folder)),
  APP_DIR: z
    .string()
    .default('dist')
    .transform((folder) => resolve(root, folder)),
  SEED: z.enum(['demo', 'empty', 'large']).default('demo'),
  ENVIRONMENT: z.string().default('local'),
  IDENTITY_PROJECT: z.string(),
  API_SECRET_KEY: z.string(),
  API_KEY: z.string(),
  WEB_API_KEY: z.string(),
  API_KEY_HOME: z.string(),
  HMAC_SECRET_KEY: z.string(),
  CHAT_URL: z.string(),
});

export type Settings = z.output<typeof settingsSchema>;

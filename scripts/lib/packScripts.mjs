import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress, constants, gzip} from 'node:zlib';

/** Packing this tightly takes seconds, so the server finds each script of the app packed beside it. */
export async function packScripts(folder) {
  const scripts = readdirSync(folder, {recursive: true}).filter((file) => file.endsWith('.js'));
  await Promise.all(
    scripts.map(async (name) => {
      const file = join(folder, name);
      const script = readFileSync(file);
      const params = {[constants.BROTLI_PARAM_SIZE_HINT]: script.length};
      writeFileSync(`${file}.br`, await promisify(brotliCompress)(script, {params}));
      writeFileSync(`${file}.gzip`, await promisify(gzip)(script, {level: constants.Z_BEST_COMPRESSION}));
    }),
  );
}

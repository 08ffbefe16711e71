import {readdirSync, readFileSync} from 'node:fs';
import {SourceMap} from 'node:module';
import {join} from 'node:path';
import {getConfig} from 'expo/config';
import {startBackend} from '../../journeys/backend.ts';
import {owner, readCode} from '../../journeys/signIn.ts';
import {createScreen} from './screen.mjs';
import {startApp} from './system.mjs';

// Runs what `expo export` has made for Android, with source maps and without bytecode.
const folder = join(process.argv[2], '_expo/static/js/android');
const scriptName = readdirSync(folder).find((name) => name.endsWith('.js'));
const scriptFile = join(folder, scriptName);
const backend = await startBackend();

try {
  // Rejections that nobody handles come here too.
  const crash = new Promise((_, reject) => process.on('uncaughtException', reject));
  await Promise.race([recordSale(), crash]);
} catch (error) {
  console.error(nameSources(error.stack));
  process.exitCode = 1;
} finally {
  await backend.stop();
  process.exit();
}

async function recordSale() {
  process.loadEnvFile('.env');
  process.env.LOCAL_BACKEND_URL = backend.url;
  const {viewManager, press, pressTwice, type, see} = createScreen();
  startApp(readFileSync(scriptFile, 'utf8'), {manifest: getConfig('.').exp, viewManager});

  await press(/^Ya tengo una cuenta$/);
  await press(/celular/i);
  await type(/celular/i, owner.phone);
  await press(/^Continuar$/);
  await see(/^Ingresa tu código seguro/);
  await type(/código/i, await readCode(backend, owner.phone));

  await press(/^Registrar venta/);
  await press(/^Venta libre/);
  await pressTwice(/^Valor/, /^7$/);
  for (const key of '12500=') await press(new RegExp(`^${key}$`));
  await press(/^Crear venta/);
  await see(/por un valor de \$12\.500$/);
}

/** Puts files and lines of the sources where the stack has places in the script. */
function nameSources(stack) {
  const sources = new SourceMap(JSON.parse(readFileSync(`${scriptFile}.map`, 'utf8')));
  return stack.replace(/app\.js:(\d+):(\d+)/g, (place, line, column) => {
    const {originalSource, originalLine} = sources.findEntry(line - 1, column - 1);
    return originalSource ? `${originalSource}:${originalLine + 1}` : place;
  });
}

const {existsSync, readFileSync} = require('node:fs');
const {join, resolve} = require('node:path');

const kit = resolve('native-ui-kit/src');

/** What a folder of the kit exports: each name with the file that has it, its name there, and whether it is a type. */
function readKitIndex(folder = kit) {
  const file = join(folder, 'index.ts');
  if (!existsSync(file)) return undefined;
  const text = readFileSync(file, 'utf8');

  const exported = new Map();
  for (const [, target] of text.matchAll(/^export \* from '(.+)'/gm)) {
    for (const [name, origin] of readKitIndex(join(folder, target))) exported.set(name, origin);
  }
  for (const [, names, target] of text.matchAll(/^export \{([^}]+)\} from '(.+)'/gm)) {
    for (const entry of names.split(',')) {
      const [, type, name, alias = name] = /^(type )?(\w+)(?: as (\w+))?$/.exec(entry.trim()) ?? [];
      if (name) exported.set(alias, {file: join(folder, target), name, isType: Boolean(type)});
    }
  }
  return exported;
}

module.exports = {kit, readKitIndex};

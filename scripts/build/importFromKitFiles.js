const {createHash} = require('node:crypto');
const {existsSync, readFileSync} = require('node:fs');
const {dirname, join, relative, resolve} = require('node:path');

const kit = resolve('native-ui-kit/src');
const texts = [readFileSync(require.resolve('./importFromKitFiles'), 'utf8')];

/** What a folder of the kit exports: each name with the file that has it, and its name there. */
function readIndex(folder) {
  const file = join(folder, 'index.ts');
  if (!existsSync(file)) return undefined;
  const text = readFileSync(file, 'utf8');
  texts.push(text);

  const exported = new Map();
  for (const [, target] of text.matchAll(/^export \* from '(.+)'/gm)) {
    for (const [name, origin] of readIndex(join(folder, target))) exported.set(name, origin);
  }
  for (const [, names, target] of text.matchAll(/^export \{([^}]+)\} from '(.+)'/gm)) {
    for (const entry of names.split(',')) {
      const [name, alias = name] = entry.trim().split(' as ');
      if (name && !name.startsWith('type ')) exported.set(alias, {file: join(folder, target), name});
    }
  }
  return exported;
}

const indexes = new Map();
const getIndex = (folder) => {
  if (!indexes.has(folder)) indexes.set(folder, readIndex(folder));
  return indexes.get(folder);
};
getIndex(kit);

/**
 * Takes each part of the kit from its own file: with an index, the first screen that draws a button would
 * bring along every calendar and calculator.
 */
module.exports = ({types: t}) => ({
  visitor: {
    ImportDeclaration(path, {filename}) {
      const source = path.node.source.value;
      const isWithinKit = source.startsWith('.') && filename.startsWith(kit);
      if (!isWithinKit && !/^native-ui-kit(\/|$)/.test(source)) return;

      const folder = isWithinKit ? resolve(dirname(filename), source) : join(kit, source.slice('native-ui-kit'.length));
      const index = getIndex(folder);
      const getOrigin = ({imported}) => index.get(imported?.name);
      if (!index || !path.node.specifiers.some(getOrigin)) return;

      const others = path.node.specifiers.filter((specifier) => !getOrigin(specifier));
      const imports = path.node.specifiers.filter(getOrigin).map((specifier) => {
        const {file, name} = getOrigin(specifier);
        return t.importDeclaration(
          [t.importSpecifier(specifier.local, t.identifier(name))],
          t.stringLiteral(`native-ui-kit/${relative(kit, file)}`),
        );
      });
      if (others.length > 0) imports.push(t.importDeclaration(others, path.node.source));
      path.replaceWithMultiple(imports);
    },
  },
});

/** Compiled files are kept for the next build, and hold for as long as the kit exports the same. */
module.exports.version = createHash('sha256').update(texts.join()).digest('hex');

const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const {dirname, join, relative, resolve} = require('node:path');
const {kit, readKitIndex} = require('../lib/readKitIndex');

const indexes = new Map();
const getIndex = (folder) => {
  if (!indexes.has(folder)) indexes.set(folder, readKitIndex(folder));
  return indexes.get(folder);
};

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
      const getOrigin = ({imported}) => {
        const origin = index.get(imported?.name);
        return origin?.isType ? undefined : origin;
      };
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
module.exports.version = createHash('sha256')
  .update(readFileSync(require.resolve('./importFromKitFiles')))
  .update(JSON.stringify([...getIndex(kit)].map(([alias, {file, ...origin}]) => [alias, relative(kit, file), origin])))
  .digest('hex');

const {join} = require('node:path');
const {kit, readKitIndex} = require('./readKitIndex');

const folder = 'native-ui-kit/';
const getKey = ({file, name}) => `${file} ${name}`;
const offered = new Map([...readKitIndex()].map(([alias, origin]) => [getKey(origin), alias]));

/** What the kit's entry offers is imported from there. */
module.exports = {
  meta: {messages: {takeFromEntry: "Import {{name}} from 'native-ui-kit'."}},
  create: (context) => ({
    ImportDeclaration({source, specifiers}) {
      if (!source.value.startsWith(folder)) return;
      const file = join(kit, source.value.slice(folder.length));
      const index = readKitIndex(file);

      for (const specifier of specifiers) {
        const name = specifier.imported?.name;
        const alias = offered.get(getKey(index?.get(name) ?? {file, name}));
        if (alias) context.report({node: specifier, messageId: 'takeFromEntry', data: {name: alias}});
      }
    },
  }),
};

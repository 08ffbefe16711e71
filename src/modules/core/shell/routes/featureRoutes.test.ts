import {ExternalTallimoModules} from '../embedded/ExternalTallimoModules';
import {featureRoutes} from './featureRoutes';

const screens = [
  ...featureRoutes.flatMap((routes) => Object.entries(routes)).map(([name, {component}]) => ({name, component})),
  ...ExternalTallimoModules.MAIN.routes,
];

test('no two features mount a screen under the same name', () => {
  const names = screens.map(({name}) => name);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

// Files that import each other can leave a component empty when its table is built.
test('every screen has something to show', () => {
  expect(screens.filter(({component}) => !component).map(({name}) => name)).toEqual([]);
});

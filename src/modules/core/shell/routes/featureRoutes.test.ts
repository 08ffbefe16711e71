import {featureRoutes} from './featureRoutes';

test('no two features mount a screen under the same name', () => {
  const names = featureRoutes.flatMap((routes) => Object.keys(routes));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

// Files that import each other can leave a component empty when its table is built.
test('every screen has something to show', () => {
  const screens = featureRoutes.flatMap((routes) => Object.entries(routes));
  expect(screens.filter(([, {component}]) => !component).map(([name]) => name)).toEqual([]);
});

/*
 * Draws a tab's icon from a table of outlines on a canvas of 24 by 24. Each name stands for a list
 * of paths and the number of them, from the first on, that get a translucent fill, so the plain
 * and the selected form can share one outline. The stroke and the fill take the caller's colour;
 * the name has no say in it.
 */
import {Canvas} from 'native-ui-kit/icons/Canvas';
import {Path} from 'react-native-svg';

// Outlines from the Lucide icon set (ISC licence, in native-ui-kit/src/icons/LICENSE-lucide.txt).
const HOME = [
  'M3 10a2 2 0 0 1 .709-1.528l7-5.999a2 2 0 0 1 2.582 0l7 5.999A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z',
  'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8',
];
/**
 * The order counts: BalanceActive tints the first two paths, so the third, whose lines aren't
 * closed, has to stay last.
 */
const BALANCE = [
  'm16 16 3-8 3 8c-.87.65-1.92 1-3 1s-2.13-.35-3-1Z',
  'm2 16 3-8 3 8c-.87.65-1.92 1-3 1s-2.13-.35-3-1Z',
  'M7 21h10M12 3v18M3 7h2c2 0 5-1 7-2 2 1 5 2 7 2h2',
];
const DEBTS = [
  'M18.9 9a2.9 2.9 0 1 1-5.8 0 2.9 2.9 0 0 1 5.8 0Z',
  'M9 5a3 3 0 1 1-6 0 3 3 0 0 1 6 0Z',
  'M11 15h2a2 2 0 1 0 0-4h-3c-.6 0-1.1.2-1.4.6L3 17m4 4 1.6-1.4c.3-.4.8-.6 1.4-.6h4c1.1 0 2.1-.4 2.8-1.2l4.6-4.4a2 2 0 0 0-2.75-2.91l-4.2 3.9M2 16l6 6',
];
const INVENTORY = [
  'M11 21.73a2 2 0 0 0 2 0l7-4A2 2 0 0 0 21 16V8a2 2 0 0 0-1-1.73l-7-4a2 2 0 0 0-2 0l-7 4A2 2 0 0 0 3 8v8a2 2 0 0 0 1 1.73z',
  'M12 22V12M3.3 7l7.703 4.734a2 2 0 0 0 1.994 0L20.7 7',
];
const RESTAURANT = ['M21 15V2a5 5 0 0 0-5 5v6c0 1.1.9 2 2 2h3Zm0 0v7', 'M3 2v7c0 1.1.9 2 2 2h4a2 2 0 0 0 2-2V2M7 2v20'];
const MENU = [
  'M3 18a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1h5a4 4 0 0 1 4 4 4 4 0 0 1 4-4h5a1 1 0 0 1 1 1v13a1 1 0 0 1-1 1h-6a3 3 0 0 0-3 3 3 3 0 0 0-3-3z',
  'M12 7v14',
];

/** The selected form of a drawing has its first shapes tinted. */
const DRAWINGS = {
  HomeV2: {paths: HOME, tinted: 0},
  HomeActive: {paths: HOME, tinted: 1},
  Balance: {paths: BALANCE, tinted: 0},
  BalanceActive: {paths: BALANCE, tinted: 2},
  Debts: {paths: DEBTS, tinted: 0},
  RestaurantDisable: {paths: RESTAURANT, tinted: 0},
  RestaurantActive: {paths: RESTAURANT, tinted: 1},
  Inventory: {paths: INVENTORY, tinted: 0},
  InventoryActive: {paths: INVENTORY, tinted: 1},
  MenuInventory: {paths: MENU, tinted: 0},
  MenuActive: {paths: MENU, tinted: 1},
};

/**
 * Taken from the table's keys, so a new entry there is at once a valid name and an unknown one
 * fails to compile.
 */
export type TabIconName = keyof typeof DRAWINGS;

export function TabIcon({name, color, size}: {name: TabIconName; color: string; size: number}) {
  const {paths, tinted} = DRAWINGS[name];

  // The path itself is the key, so a drawing can't hold the same path twice. With tinted at 2, the
  // paths at 0 and 1 are filled and the one at 2 is only stroked; at 0 none is filled.
  return (
    <Canvas size={[size, size]} canvas={[24, 24]}>
      {paths.map((path, index) => (
        <Path
          key={path}
          d={path}
          fill={index < tinted ? color : 'none'}
          fillOpacity={0.2}
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Canvas>
  );
}

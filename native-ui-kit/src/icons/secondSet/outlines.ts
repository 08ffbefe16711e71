/*
 * Turns SVG path strings into icon components. Each export becomes a key of the table in Icon.tsx,
 * so renaming one also changes the names that `Icon` accepts.
 */
import {drawIcon} from '../drawIcon';

// Most outlines come from the Lucide icon set; its licence is in ../LICENSE-lucide.txt.

export const CheckIcon = drawIcon('M9.45 1.94l-6.12 6.12-2.77-2.78', {
  size: [10, 10],
  takesColor: false,
  stroke: 1.11,
  colour: 'white',
});
export const ChevronDownIcon = drawIcon('M6 9l6 6 6-6');
export const ChevronUpIcon = drawIcon('M18 15l-6-6-6 6');
export const DisconnectedIcon = drawIcon(
  'M12 20h.01m-3.51-3.57a5 5 0 0 1 7 0m-10.5-3.57a10 10 0 0 1 5.17-2.69m8.83 2.69a10 10 0 0 0-2.01-1.52m-14.99-2.52a15 15 0 0 1 4.18-2.64m15.82 2.64a15 15 0 0 0-11.29-3.76m-8.71-3.06l20 20',
);
export const PencilIcon = drawIcon(
  'M14.49 4.37a.72 .72 0 0 0-2.86-2.87l-9.57 9.58a1.43 1.43 0 0 0-.36 .6l-.95 3.12a.36 .36 0 0 0 .45 .45l3.12-.95a1.43 1.43 0 0 0 .6-.36zm-4.42-1.3l2.87 2.87',
  {size: [16, 16], takesColor: false, stroke: 1.43, colour: '#1A2732'},
);
/**
 * Two half arcs of radius 10 run from (2, 12) to (22, 12) and back; the strokes then cross at (12,
 * 12), each 8 long.
 */
export const PlusCircleIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8m-4-4v8');
export const CloseIcon = drawIcon('M18 6l-12 12m0-12l12 12');

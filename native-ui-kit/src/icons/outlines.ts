/*
 * Builds the icons that have one path and one colour, by calling drawIcon once for each as the
 * module loads. Icon.tsx spreads all these exports into its list, so the name of an export is the
 * name callers ask for, and anything exported here counts as an icon. Renaming one also affects
 * the names written out in Icon.tsx and nameIcon.ts. The options decide how a drawing reacts to
 * its caller: `canvas: null` keeps its shapes at one size, and `takesColor: false` makes it ignore
 * `color`.
 */
import {drawIcon} from './drawIcon';

// Most outlines come from the Lucide icon set; its licence is in LICENSE-lucide.txt.

export const SummaryIcon = drawIcon(
  'M10.18 12.37h-3.63m5.82-2.91h-5.82m-4.37 5.82h11.64a1.46 1.46 0 0 0 1.46-1.46v-11.64a1.46 1.46 0 0 0-1.46-1.46h-8.73a1.46 1.46 0 0 0-1.46 1.46v11.64a1.46 1.46 0 0 1-2.91 0v-6.55a1.46 1.46 0 0 1 1.46-1.45h1.46m3.63-2.19h4.37a.73 .73 0 0 1 .73 .73v1.46a.73 .73 0 0 1-.73 .72h-4.37a.73 .73 0 0 1-.72-.72v-1.46a.73 .73 0 0 1 .72-.73z',
  {size: [16, 16], takesColor: false, canvas: null, stroke: 1.45, colour: '#1A2732'},
);
/**
 * With `canvas: null` there is no view box: a caller who asks for a width of 36 gets a wider box
 * with the same 18 by 23 drawing at its top left.
 */
export const UsbIcon = drawIcon(
  'M9 21.95v-17.77m0-3.14l3.14 4.19h-6.28zm-5.23 8.37v2.61a2.09 2.09 0 0 0 1.26 1.88l3.97 1.78m5.23-8.36v2.61a2.09 2.09 0 0 1-1.26 1.88l-3.97 1.78m-5.23-5.23a1.05 1.05 0 1 0 0-2.09 1.05 1.05 0 0 0 0 2.09m9.41-3.13h2.09v2.09h-2.09zm-4.18 16.72a1.05 1.05 0 1 0 0-2.09 1.05 1.05 0 0 0 0 2.09',
  {size: [18, 23], takesColor: false, canvas: null, stroke: 2.09, colour: '#67737E'},
);
/**
 * The bottom edge lies at 15.28, and half of the 1.45 line brings it to about 16, the end of the
 * box. A thicker line would pass the edge.
 */
export const Garbage = drawIcon(
  'M6.54 7.27v4.37m2.92-4.37v4.37m3.63-8v10.18a1.46 1.46 0 0 1-1.45 1.46h-7.28a1.46 1.46 0 0 1-1.45-1.46v-10.18m-1.46 0h13.1m-9.46 0v-1.46a1.46 1.46 0 0 1 1.46-1.45h2.91a1.46 1.46 0 0 1 1.45 1.45v1.46',
  {size: [16, 16], takesColor: false, canvas: null, stroke: 1.45, colour: '#000000'},
);
/**
 * Without `size` the box is 24 by 24, while the path uses a space of 15 by 15. Everything is
 * scaled by 24 / 15 = 1.6, so the 1.47 line shows about 2.35 wide.
 */
export const PaymentLink = drawIcon(
  'M6.77 3.1l1.1-1.1a3.67 3.67 0 0 1 6.17 2.57 3.67 3.67 0 0 1-1.04 2.56l-1.1 1.1m-3.67 3.67l-1.1 1.1a3.67 3.67 0 0 1-6.17-2.57 3.67 3.67 0 0 1 1.04-2.56l1.1-1.1m2.2 2.93l4.4-4.4',
  {takesColor: false, canvas: [15, 15], stroke: 1.47, colour: (colors) => colors.secondary.secondary_500},
);
/**
 * The circle takes two half arcs, because an SVG arc that ends where it starts draws nothing. They
 * bring the pen back to (2, 12), from where `m6 0` starts the bar at (8, 12). The other round
 * icons on this path depend on the same return.
 */
export const MinusCircle = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8', {
  takesColor: false,
  canvas: null,
  colour: '#8F99A3',
});
/**
 * `canvas` is left out, so it equals `size` and the arrow grows with its box. The points stay 1.1
 * from the top and bottom, half of the line's width, which leaves room for the round ends.
 */
export const BackArrowIcon = drawIcon('M11 17.9l-8.4-8.4 8.4-8.4m8.4 8.4h-16.8', {
  size: [22, 19],
  takesColor: false,
  stroke: 2.2,
  colour: '#1A2732',
});
/**
 * Unlike BackArrowIcon, this one keeps its size when the caller gives another width or height.
 */
export const ArrowBack = drawIcon('M5 3l-4 4 4 4m-4-4h20', {
  size: [22, 14],
  takesColor: false,
  canvas: null,
  colour: '#67737E',
});
/**
 * Scaled by 1.6 like PaymentLink, so the 1.36 line shows about 2.18 wide.
 */
export const AddProfile = drawIcon(
  'M10.23 13.64v-1.37a2.73 2.73 0 0 0-2.73-2.72h-4.09a2.73 2.73 0 0 0-2.73 2.72v1.37m2.05-9.55a2.73 2.73 0 1 0 5.45 0 2.73 2.73 0 1 0-5.45 0m9.54 .68l0 4.09m2.05-2.04l-4.09 0',
  {takesColor: false, canvas: [15, 15], stroke: 1.36, colour: (colors) => colors.secondary.secondary_500},
);
/**
 * Takes neither `fill` nor `color`, so it shows in its own colour whatever the caller passes.
 * ShopIcon has the same path and accepts both.
 */
export const Market = drawIcon(
  'M15 21v-5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v5m8.77-10.69a1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.77-3.25l2.88-4.18a2 2 0 0 1 1.66-.88h10a2 2 0 0 1 1.65 .87l2.9 4.19a2.5 2.5 0 0 1-3.78 3.25m-13.77 .64v8.05a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8.05',
  {takesColor: false, canvas: null, colour: '#2F4559', takesFill: false},
);
/**
 * The square space of 14 sits in a box of 22 by 20, so the smaller ratio counts: 20 / 14, about
 * 1.43. The drawing becomes 20 wide, centred with 1 free on each side, and the 1.4 line shows 2
 * wide.
 */
export const SearchIcon = drawIcon('M13.3 13.3l-3.04-3.04m-9.56-3.96a5.6 5.6 0 1 0 11.2 0 5.6 5.6 0 1 0-11.2 0', {
  size: [22, 20],
  takesColor: false,
  canvas: [14, 14],
  stroke: 1.4,
  // A function, because the colour belongs to the theme: drawIcon calls it on each render, so the
  // icon follows a change of theme. A plain string would be fixed when the module loads.
  colour: (colors) => colors.neutrals.gray_600,
});
/**
 * The path of CheckRounded at two thirds of its size, 16 / 24, so the line of 2 shows about 1.33
 * wide. It is white until the caller gives a `fill`.
 */
export const TickCircleIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m14-3l-5.5 5.5-2.5-2.5', {
  size: [16, 16],
  takesColor: false,
  canvas: [24, 24],
  colour: 'white',
});
/**
 * The mirror image of ChevronRightIcon in the same box: x 6.57 here is 8 - 1.43 there. The two
 * differ in default colour, and this one ignores `color`, so a pair needs `fill` to match.
 */
export const ChevronLeftIcon = drawIcon('M6.57 11.14l-5.14-5.14 5.14-5.15', {
  size: [8, 12],
  takesColor: false,
  stroke: 1.71,
  colour: 'black',
});
/**
 * The lower edge is a zigzag between y 18.89 and 16.67. The two rules inside start from the top
 * left corner, where `z` returns the pen.
 */
export const TransactionsIcon = drawIcon(
  'M.89 1.11h14.22v17.78l-3.56-2.22-3.55 2.22-3.56-2.22-3.55 2.22zm3.55 5.33h7.12m-7.12 4.45h7.12',
  {size: [16, 20], takesColor: false, canvas: null, stroke: 1.78, colour: '#8F99A3'},
);
/**
 * The stripe runs from .87 to 18.14, and with half of the 1.73 line on each side it fills the
 * whole width of 19.
 */
export const PaymentsIcon = drawIcon(
  'M2.59 1.96h13.82a1.73 1.73 0 0 1 1.73 1.72v8.64a1.73 1.73 0 0 1-1.73 1.72h-13.82a1.73 1.73 0 0 1-1.72-1.72v-8.64a1.73 1.73 0 0 1 1.72-1.72zm-1.72 4.31l17.27 0m-13.82 3.46h1.73',
  {size: [19, 16], takesColor: false, canvas: null, stroke: 1.73, colour: '#8F99A3'},
);
/**
 * The axes are a single line with a rounded corner; the curve above them is a second one, drawn
 * from right to left.
 */
export const ChartIcon = drawIcon('M1.5 1v16a2 2 0 0 0 2 2h16m-2-12l-5 5-4-4-3 3', {
  size: [21, 20],
  takesColor: false,
  canvas: null,
  colour: '#8F99A3',
});
/**
 * The ring inside the pin is a circle of its own. Nothing is filled, so the background shows
 * through both shapes.
 */
export const Location = drawIcon(
  'M12.28 6.53c0 3.61-4 7.36-5.35 8.53a.72 .72 0 0 1-.86 0c-1.34-1.16-5.35-4.92-5.35-8.53a5.78 5.78 0 0 1 11.56 0m-7.95 0a2.17 2.17 0 1 0 4.34 0 2.17 2.17 0 1 0-4.34 0',
  {size: [13, 16], takesColor: false, canvas: null, stroke: 1.44, colour: '#2F4559'},
);
/**
 * Falls from y .93 to 6.07, and ChevronUpIcon climbs between the same heights, so swapping one for
 * the other doesn't move the layout.
 */
export const ChevronDownIcon = drawIcon('M.86 .93l5.14 5.14 5.14-5.14', {
  size: [12, 7],
  takesColor: false,
  stroke: 1.71,
  colour: '#8F99A3',
});
export const ChevronUpIcon = drawIcon('M11.14 6.07l-5.14-5.14-5.15 5.14', {
  size: [12, 7],
  takesColor: false,
  stroke: 1.71,
  colour: '#8F99A3',
});
/**
 * The line grows with the drawing: at a width and height of 40, twice the default, the 1.79 line
 * shows 3.58 wide.
 */
export const PencilIcon = drawIcon(
  'M18.12 5.46a.9 .9 0 0 0-3.58-3.58l-11.96 11.97a1.79 1.79 0 0 0-.45 .75l-1.19 3.9a.45 .45 0 0 0 .56 .56l3.9-1.19a1.79 1.79 0 0 0 .75-.44zm-5.54-1.63l3.59 3.59',
  {size: [20, 20], takesColor: false, stroke: 1.79, colour: 'black'},
);
/**
 * One unbroken line that crosses itself, so each point depends on all the steps before it;
 * changing one step moves the rest of the sign.
 */
export const BluetoothIcon = drawIcon('M1.45 5.45l9.09 9.09-4.54 4.55v-18.18l4.54 4.54-9.09 9.09', {
  size: [12, 20],
  takesColor: false,
  canvas: null,
  stroke: 1.82,
  colour: '#67737E',
});
/**
 * The shaft ends at (2.75, 6), exactly on the tip of the arrowhead. Both have to move together.
 */
export const BackIcon = drawIcon('M8 11.25l-5.25-5.25 5.25-5.25m5.25 5.25h-10.5', {
  size: [16, 12],
  takesColor: false,
  canvas: null,
  stroke: 1.5,
  colour: '#1A2732',
});
/**
 * Flatter than ChevronDownIcon, falling 2.75 over a half width of 4.95, and it doesn't grow with
 * its box.
 */
export const CaretDown = drawIcon('M.55 1.13l4.95 2.75 4.95-2.75', {
  size: [11, 5],
  takesColor: false,
  canvas: null,
  stroke: 1.1,
  colour: '#2F4559',
});
/**
 * The underline comes first in the path, then the mark across the pencil, then its body, so the
 * body's start depends on the two before it.
 */
export const PencilEditUnderlineIcon = drawIcon(
  'M9.71 16.36h6.46m-4.85-12.91l3.23 3.23m1.76-1.77a.81 .81 0 0 0-3.22-3.22l-10.77 10.78a1.61 1.61 0 0 0-.41 .67l-1.06 3.51a.4 .4 0 0 0 .5 .5l3.51-1.06a1.61 1.61 0 0 0 .67-.4z',
  {size: [18, 18], takesColor: false, stroke: 1.61, colour: (colors) => colors.neutrals.gray_600},
);
/**
 * Steps such as `h.01` make the single dots: a line that short shows only its round ends, as a dot
 * as wide as the stroke.
 */
export const QRCodeIcon = drawIcon(
  'M2.5 1h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1zm13 0h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1zm-13 12.99h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1zm17 0h-3a2 2 0 0 0-2 2v3m5 0v.01m-9-14v3a2 2 0 0 1-2 2h-3m-4 0h.01m8.99-9h.01m-.01 12.99v.01m4-4h1m4 0v0m-9 8.99v-1',
  {size: [21, 20], takesColor: false, colour: (colors) => colors.secondary.secondary_500},
);
/**
 * The four corners are traced clockwise and end at (1.5, 15). The three bars are counted from
 * there and stand at x 6.5, 10.5 and 15.5, so a change to a corner would shift them too.
 */
export const ScannerIcon = drawIcon(
  'M1.5 5v-2a2 2 0 0 1 2-2h2m10 0h2a2 2 0 0 1 2 2v2m0 10v2a2 2 0 0 1-2 2h-2m-10 0h-2a2 2 0 0 1-2-2v-2m5-10v10m4-10v10m5-10v10',
  {size: [21, 20], takesColor: false, colour: (colors) => colors.secondary.secondary_500},
);
/**
 * Reads `danger_old`, while OutcomeArrow reads `danger`, so the theme has to keep both groups.
 */
export const WarningIcon = drawIcon(
  'M15.02 12.33l-5.76-10.09a1.44 1.44 0 0 0-2.51 0l-5.77 10.09a1.44 1.44 0 0 0 1.26 2.16h11.54a1.44 1.44 0 0 0 1.24-2.16m-7.01-.72v-3.25m0-2.52h.01',
  {size: [16, 16], takesColor: false, stroke: 1.44, colour: (colors) => colors.semantic.danger_old.danger_200},
);
/**
 * Callers can't recolour it: with both options off, drawIcon skips `fill` and `color` and uses
 * black.
 */
export const ExclamationMark = drawIcon('M12 4v10m0 5.5h.01', {
  takesColor: false,
  canvas: null,
  colour: '#000',
  takesFill: false,
});
/**
 * Keeps both its colour and its size; a caller's width and height change only the box around it.
 * CashIcon has the same hand and accepts a colour.
 */
export const HandMoney = drawIcon(
  'M11 15h2a2 2 0 1 0 0-4h-3c-.6 0-1.1 .2-1.4 .6l-5.6 5.4m4 4l1.6-1.4c.3-.4 .8-.6 1.4-.6h4c1.1 0 2.1-.4 2.8-1.2l4.6-4.4a2 2 0 0 0-2.75-2.91l-4.2 3.9m-12.45 1.61l6 6m10.5-19.2h-3a1.6 1.6 0 0 0 0 3.2h1.5a1.6 1.6 0 0 1 0 3.2h-3.2m2.4-7.8v1.4m0 6.4v1.3',
  {takesColor: false, canvas: null, colour: '#000', takesFill: false},
);
/**
 * The circle is one arc that stops .01 short of its start, which is enough for it to be drawn. The
 * next step, 3.01 down, makes up for that and lands on y 11.5.
 */
export const Ubication = drawIcon('M14.5 8.5a4 4 0 1 0 0-.01m-2 3.01l-7.5 9.5', {
  takesColor: false,
  canvas: null,
  colour: '#2F4559',
  takesFill: false,
});
/**
 * White by default, so it needs a dark background or a `fill`; `color` has no effect.
 */
export const DownloadIcon = drawIcon('M12 15v-12m9 12v4a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-4m4-5l5 5 5-5', {
  takesColor: false,
  colour: '#fff',
});
/**
 * Colour comes from the theme, as in QRCodeIcon and ScannerIcon, with a slightly thinner line of
 * 1.8 in the same box.
 */
export const RayIcon = drawIcon(
  'M14.01 2.82a1.35 1.35 0 0 0-2.22-1.4l-8.07 8.08a1.35 1.35 0 0 0 .95 2.29h3.59a.45 .45 0 0 1 .42 .6l-1.69 4.79a1.35 1.35 0 0 0 2.22 1.4l8.07-8.08a1.35 1.35 0 0 0-.95-2.29h-3.58a.45 .45 0 0 1-.43-.6z',
  {size: [21, 20], takesColor: false, stroke: 1.8, colour: (colors) => colors.secondary.secondary_500},
);
export const ArrowUp = drawIcon('M5 12l7-7 7 7m-7 7v-14');
export const ArrowDown = drawIcon('M12 5v14m7-7l-7 7-7-7');
/**
 * The second person is only hinted at by two open arcs, drawn between the shoulders and the head
 * of the first.
 */
export const UsersGroup = drawIcon(
  'M16 21v-2a4 4 0 0 0-4-4h-6a4 4 0 0 0-4 4v2m14-17.87a4 4 0 0 1 0 7.74m6 10.13v-2a4 4 0 0 0-3-3.87m-14-8.13a4 4 0 1 0 8 0 4 4 0 1 0-8 0',
);
export const StarUser = drawIcon(
  'M10 15h-3a4 4 0 0 0-4 4v2m6-10a4 4 0 1 0 0-8 4 4 0 0 0 0 8m8.5 .2l1.4 2.9 3.1 .45-2.25 2.2 .53 3.1-2.78-1.47-2.78 1.47 .53-3.1-2.25-2.2 3.1-.45z',
);
export const ShippingCar = drawIcon(
  'M14 18v-12a2 2 0 0 0-2-2h-8a2 2 0 0 0-2 2v11a1 1 0 0 0 1 1h2m10 0h-6m10 0h2a1 1 0 0 0 1-1v-3.65a1 1 0 0 0-.22-.62l-3.48-4.35a1 1 0 0 0-.78-.38h-3.52m1 10a2 2 0 1 0 4 0 2 2 0 1 0-4 0m-10 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
);
/**
 * The clapper comes first in the path, and the outline of the bell is counted from its end.
 */
export const Bell = drawIcon(
  'M10.27 21a2 2 0 0 0 3.46 0m-10.47-5.67a1 1 0 0 0 .74 1.67h16a1 1 0 0 0 .74-1.67c-1.33-1.37-2.74-2.83-2.74-7.33a6 6 0 0 0-12 0c0 4.5-1.41 5.96-2.74 7.33',
);
/**
 * The dot of the question mark is the short line at the end, 4 below the hook.
 */
export const HelpIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m7-2.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5m0 4h.01');
/**
 * Inside this module the name hides JavaScript's own Date, so code here can't use that one without
 * `globalThis`. A file that imports this icon by name has the same limit.
 */
export const Date = drawIcon(
  'M8 2v3m8-3v3m-11-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zm-2 6h18',
);
/**
 * Each dot is a circle of radius 1 with a line of 2, which covers its middle as well: it shows as
 * a solid dot 4 wide.
 */
export const More = drawIcon(
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0m0-7a1 1 0 1 0 2 0 1 1 0 1 0-2 0m0 14a1 1 0 1 0 2 0 1 1 0 1 0-2 0',
);
/**
 * MinusQuantityInput and SubtractBtnIcon have this same line. They are separate components, so a
 * change here doesn't reach them.
 */
export const Minus = drawIcon('M5 12h14');
export const BankIcon = drawIcon(
  'M10 18v-7m1.12-8.79a2 2 0 0 1 1.76-.01l7.84 3.85a.5 .5 0 0 1-.22 .95h-17a.5 .5 0 0 1-.22-.95zm2.88 15.79v-7m4 7v-7m-15 11h18m-15-4v-7',
);
/**
 * `z` returns the pen to the start of the triangle at (9, 9), and `m-7 3` goes from there to (2,
 * 12), the left edge of the circle.
 */
export const PlayIcon = drawIcon(
  'M9 9a1 1 0 0 1 1.52-.86l4.99 3a1 1 0 0 1 0 1.72l-4.99 3a1 1 0 0 1-1.52-.86zm-7 3a10 10 0 1 0 20 0 10 10 0 1 0-20 0',
);
/**
 * Unlike ArrowBack, it grows with its box and accepts `color`. ArrowRight is its mirror image.
 */
export const ArrowBackV2 = drawIcon('M12 19l-7-7 7-7m7 7h-14');
export const ArrowRight = drawIcon('M5 12h14m-7-7l7 7-7 7');
export const CloseIcon = drawIcon('M18 6l-12 12m0-12l12 12');
export const HomeIcon = drawIcon(
  'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8m-6-11a2 2 0 0 1 .71-1.53l7-6a2 2 0 0 1 2.58 0l7 6a2 2 0 0 1 .71 1.53v9a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2z',
);
export const MoneyIcon = drawIcon(
  'M4 6h16a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zm6 6a2 2 0 1 0 4 0 2 2 0 1 0-4 0m-4 0h.01m11.99 0h.01',
);
/**
 * The hole has a radius of .5, less than half the line's width, so it shows as a solid dot 3 wide.
 */
export const LabelIcon = drawIcon(
  'M12.59 2.59a2 2 0 0 0-1.42-.59h-7.17a2 2 0 0 0-2 2v7.17a2 2 0 0 0 .59 1.42l8.7 8.7a2.43 2.43 0 0 0 3.42 0l6.58-6.58a2.43 2.43 0 0 0 0-3.42zm-5.59 4.91a.5 .5 0 1 0 1 0 .5 .5 0 1 0-1 0',
);
export const WalletIcon = drawIcon(
  'M19 7v-3a1 1 0 0 0-1-1h-13a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1m-18-7v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1v-4',
);
export const PackageIcon = drawIcon(
  'M11 21.73a2 2 0 0 0 2 0l7-4a2 2 0 0 0 1-1.73v-8a2 2 0 0 0-1-1.73l-7-4a2 2 0 0 0-2 0l-7 4a2 2 0 0 0-1 1.73v8a2 2 0 0 0 1 1.73zm1 .27v-10m-8.71-5l8.71 5 8.71-5m-13.21-2.73l9 5.15',
);
/**
 * Three sliders at y 5, 12 and 19, with their knobs at x 14, 8 and 16. The gap in each line next
 * to its knob is part of the drawing.
 */
export const FiltersIcon = drawIcon('M10 5h-7m9 14h-9m11-16v4m2 10v4m5-9h-9m9 7h-5m5-14h-7m-6 5v4m0-2h-5');
export const CheckRounded = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m14-3l-5.5 5.5-2.5-2.5');
export const CreditCardIcon = drawIcon(
  'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zm-2 5l20 0m-16 4h2',
);
export const BurgerIcon = drawIcon('M4 5h16m-16 7h16m-16 7h16');
export const RoundedAdd = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8m-4-4v8');
/**
 * White is only the default here: both `fill` and `color` replace it. CheckBtnIcon is the same
 * tick in the dark default.
 */
export const WhiteCheckIcon = drawIcon('M20 6l-11 11-5-5', {colour: 'white'});
/**
 * The circle runs from 1 to 21, and with its line fills the box of 22 exactly. Other round icons
 * leave a margin of 1 in their box of 24, so this one looks larger at the same width.
 */
export const RoundedCloseIcon = drawIcon('M1 11a10 10 0 1 0 20 0 10 10 0 1 0-20 0m13-3l-6 6m0-6l6 6', {size: [22, 22]});
export const AddQuantityInput = drawIcon('M5 12h14m-7-7v14');
export const ChevronRightIcon = drawIcon('M1.43 11.14l5.14-5.14-5.14-5.15', {size: [8, 12], stroke: 1.71});
/**
 * Has the path of MinusCircle, but grows with its box and accepts `color`.
 */
export const RoundedMinus = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8');
export const UnlineRightArrow = drawIcon('M18 8l4 4-4 4m-16-4h20');
export const MinusQuantityInput = drawIcon('M5 12h14');
/**
 * Garbage shows a similar bin in a fixed size; this one grows with its box.
 */
export const TrashCanIcon = drawIcon(
  'M10 11v6m4-6v6m5-11v14a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-14m-2 0h18m-13 0v-2a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2',
);
/**
 * Three boxes, drawn lower left, lower right and then upper. Their shared edges overlap, so they
 * have to move together.
 */
export const InventoryIcon = drawIcon(
  'M2.97 12.92a2 2 0 0 0-.97 1.71v3.24a2 2 0 0 0 .97 1.71l3 1.8a2 2 0 0 0 2.06 0l3.97-2.38v-5.5l-5-3zm4.03 3.58l-4.74-2.85m4.74 2.85l5-3m-5 3v5.17m5-8.17v5.5l3.97 2.38a2 2 0 0 0 2.06 0l3-1.8a2 2 0 0 0 .97-1.71v-3.24a2 2 0 0 0-.97-1.71l-4.03-2.42zm5 3l-5-3m5 3l4.74-2.85m-4.74 2.85v5.17m-9.03-17.25a2 2 0 0 0-.97 1.71v4.37l5 3 5-3v-4.37a2 2 0 0 0-.97-1.71l-3-1.8a2 2 0 0 0-2.06 0zm4.03 3.58l-4.74-2.85m4.74 2.85l4.74-2.85m-4.74 8.35v-5.5',
);
export const ShopIcon = drawIcon(
  'M15 21v-5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v5m8.77-10.69a1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.12 1.12 0 0 0-1.54 0 2.5 2.5 0 0 1-3.77-3.25l2.88-4.18a2 2 0 0 1 1.66-.88h10a2 2 0 0 1 1.65 .87l2.9 4.19a2.5 2.5 0 0 1-3.78 3.25m-13.77 .64v8.05a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8.05',
);
export const AddBtnIcon = drawIcon('M5 12h14m-7-7v14');
/**
 * White by default, unlike the other icons for calculator keys around it, so it needs a dark key
 * or a colour from the caller.
 */
export const EqualBtnIcon = drawIcon('M5 9l14 0m-14 6l14 0', {colour: 'white'});
export const SubtractBtnIcon = drawIcon('M5 12h14');
export const MultiplyBtnIcon = drawIcon('M18 6l-12 12m0-12l12 12');
/**
 * The dots are small circles rather than short lines, so they show 4 wide, twice the width of the
 * bar.
 */
export const DivideBtnIcon = drawIcon('M11 6a1 1 0 1 0 2 0 1 1 0 1 0-2 0m-6 6l14 0m-8 6a1 1 0 1 0 2 0 1 1 0 1 0-2 0');
/**
 * The first flag of the arc picks the long way round, which leaves the letter open on the right.
 * With 0 there it would be a shallow curve.
 */
export const ClearBtnIcon = drawIcon('M18.5 7.2a8 8 0 1 0 0 9.6');
export const DeleteBtnIcon = drawIcon(
  'M10 5a2 2 0 0 0-1.34 .52l-6.33 5.74a1 1 0 0 0 0 1.48l6.33 5.74a2 2 0 0 0 1.34 .52h10a2 2 0 0 0 2-2v-10a2 2 0 0 0-2-2zm2 4l6 6m0-6l-6 6',
);
export const PercentageBtnIcon = drawIcon(
  'M19 5l-14 14m-1-12.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0m11 11a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0',
);
/**
 * The tray is the one of DownloadIcon; only the arrow is turned round, with its tip at y 3.
 */
export const UploadIcon = drawIcon('M12 3v12m5-7l-5-5-5 5m14 7v4a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-4');
export const UserCircle = drawIcon(
  'M17.93 20.06a6 6 0 0 0-11.86 0m1.93-9.06a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-6 1a10 10 0 1 0 20 0 10 10 0 1 0-20 0',
);
/**
 * The same path as PencilEditIcon; only the default colour differs.
 */
export const WhiteEditIcon = drawIcon(
  'M21.17 6.81a1 1 0 0 0-3.98-3.98l-13.35 13.34a2 2 0 0 0-.5 .83l-1.32 4.36a.5 .5 0 0 0 .62 .62l4.36-1.32a2 2 0 0 0 .83-.5zm-6.17-1.81l4 4',
  {colour: 'white'},
);
export const PencilEditIcon = drawIcon(
  'M21.17 6.81a1 1 0 0 0-3.98-3.98l-13.35 13.34a2 2 0 0 0-.5 .83l-1.32 4.36a.5 .5 0 0 0 .62 .62l4.36-1.32a2 2 0 0 0 .83-.5zm-6.17-1.81l4 4',
);
export const WorkingIcon = drawIcon(
  'M15 12l-9.37 9.37a1 1 0 0 1-3-3l9.37-9.37m6 6l4-4m-.5 .5l-1.91-1.91a2 2 0 0 1-.59-1.42v-.34a2 2 0 0 0-.59-1.42l-1.65-1.65a6 6 0 0 0-4.24-1.76h-3.52l1.24 1.24a6 6 0 0 1 1.76 4.24v1.52l2 2h1.17a2 2 0 0 1 1.42 .59l1.91 1.91',
);
export const CoinIcon = drawIcon(
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m14-4h-6a2 2 0 1 0 0 4h4a2 2 0 1 1 0 4h-6m4 2v-12',
);
export const CartIcon = drawIcon(
  'M2.05 2.05l1.1-.03a1 1 0 0 1 1.01 .82l2.69 14.34a1 1 0 0 0 .98 .82h10.17m-13.44-13h16.44a1 1 0 0 1 .98 1.2l-1.03 6.23a2 2 0 0 1-1.99 1.57h-12.71m9.75 6a2 2 0 1 0 4 0 2 2 0 1 0-4 0m-10 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
);
export const CartIconOld = drawIcon(
  'M16 10a4 4 0 0 1-8 0m-4.9-3.97h17.8m-17.5-.56a2 2 0 0 0-.4 1.2v13.33a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-13.33a2 2 0 0 0-.4-1.2l-2-2.67a2 2 0 0 0-1.6-.8h-10a2 2 0 0 0-1.6 .8z',
);
export const BasketIcon = drawIcon(
  'M15 11l-1 9m5-9l-4-7m-13 7h20m-18.5 0l1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4m-16.1 4.5h15m-14.5-4.5l4-7m0 7l1 9',
);
/**
 * Two chevrons, the lower one first. `m-10-6` goes from the right end of one to the left end of
 * the other and sets the gap of 6 between them.
 */
export const DropdownOptionIcon = drawIcon('M7 15l5 5 5-5m-10-6l5-5 5 5');
export const PhoneIcon = drawIcon('M8 2h8a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-16a2 2 0 0 1 2-2zm4 16h.01');
export const AdditionIcon = drawIcon(
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zm3 9h8m-4-4v8',
);
export const LinkIcon = drawIcon(
  'M11 6l1.5-1.5a5 5 0 0 1 8.41 3.51 5 5 0 0 1-1.41 3.49l-1.5 1.5m-5 5l-1.5 1.5a5 5 0 0 1-8.41-3.51 5 5 0 0 1 1.41-3.49l1.5-1.5m3 4l6-6',
);
/**
 * The slip of paper is the same as in ReceiptIcon. In both, the content comes first and has to end
 * where the next step leads to (4, 3), or the paper would shift.
 */
export const BillIcon = drawIcon(
  'M13 16h-5m6-8h-6m8 4h-8m-4-9a1 1 0 0 1 1-1 1.3 1.3 0 0 1 .7 .2l.93 .6a1.3 1.3 0 0 0 1.4 0l.94-.6a1.3 1.3 0 0 1 1.4 0l.93 .6a1.3 1.3 0 0 0 1.4 0l.93-.6a1.3 1.3 0 0 1 1.4 0l.94 .6a1.3 1.3 0 0 0 1.4 0l.93-.6a1.3 1.3 0 0 1 .7-.2 1 1 0 0 1 1 1v18a1 1 0 0 1-1 1 1.3 1.3 0 0 1-.7-.2l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.94 .6a1.3 1.3 0 0 1-1.4 0l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.93 .6a1.3 1.3 0 0 1-1.4 0l-.94-.6a1.3 1.3 0 0 0-1.4 0l-.93 .6a1.3 1.3 0 0 1-.7 .2 1 1 0 0 1-1-1z',
);
export const DocumentIcon = drawIcon(
  'M6 22a2 2 0 0 1-2-2v-16a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7 .71l3.59 3.58a2.4 2.4 0 0 1 .71 1.71v12a2 2 0 0 1-2 2zm8-20v5a1 1 0 0 0 1 1h5m-10 1h-2m8 4h-8m8 4h-8',
);
export const ContactIcon = drawIcon(
  'M16 2v2m-9 17v-2a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v2m-9-19v2m1 6a3 3 0 1 0 6 0 3 3 0 1 0-6 0m-4-7h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2z',
);
export const IdContactIcon = drawIcon(
  'M13 19a4 4 0 0 0-8 0m11-9h2m-2 4h2m-12-2a3 3 0 1 0 6 0 3 3 0 1 0-6 0m-2-7h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z',
);
/**
 * Its own box of 18 by 14 with a line of 1.56. A caller who changes only the width gets a wider
 * box, but the height of 14 still limits the drawing.
 */
export const EmailIcon = drawIcon(
  'M16.77 3.11l-6.99 4.46a1.55 1.55 0 0 1-1.56 0l-7-4.46m1.56-2.33h12.44a1.55 1.55 0 0 1 1.55 1.56v9.33a1.55 1.55 0 0 1-1.55 1.55h-12.44a1.55 1.55 0 0 1-1.55-1.55v-9.33a1.55 1.55 0 0 1 1.55-1.56z',
  {size: [18, 14], stroke: 1.56},
);
export const User = drawIcon('M19 21v-2a4 4 0 0 0-4-4h-6a4 4 0 0 0-4 4v2m3-14a4 4 0 1 0 8 0 4 4 0 1 0-8 0');
export const IncomingTransactionIcon = drawIcon(
  'M12 18h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v5m-6 6l3 3 3-3m-4-7h.01m.99 4v6m-13-10h.01m3.99 0a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
);
export const ClockIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m10-6v6l4 2');
export const GamificationCoinIcon = drawIcon(
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m9.05-4.38a1 1 0 0 1 1.91 .02l.74 1.45a1 1 0 0 0 .73 .54l1.64 .25a1 1 0 0 1 .59 1.81l-1.18 1.17a1 1 0 0 0-.28 .86l.26 1.62a1 1 0 0 1-1.54 1.13l-1.46-.75a1 1 0 0 0-.92 0l-1.46 .75a1 1 0 0 1-1.54-1.13l.26-1.62a1 1 0 0 0-.28-.86l-1.16-1.16a1 1 0 0 1 .57-1.82l1.63-.25a1 1 0 0 0 .74-.54z',
);
export const InfoIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m10 4v-4m0-4h.01');
/**
 * Path, box and line are those of ChevronRightIcon, so the two look alike until one of them is
 * changed.
 */
export const GamificationChevronRightIcon = drawIcon('M1.43 11.14l5.14-5.14-5.14-5.15', {size: [8, 12], stroke: 1.71});
/**
 * The square frame is the one of AdditionIcon. The cross starts from (5, 3), where `z` leaves the
 * pen.
 */
export const CloseIconBordered = drawIcon(
  'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zm10 6l-6 6m0-6l6 6',
);
export const EcommerceTicket = drawIcon(
  'M2 9a3 3 0 1 1 0 6v2a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-2a3 3 0 1 1 0-6v-2a2 2 0 0 0-2-2h-16a2 2 0 0 0-2 2zm7 0h.01m5.99 0l-6 6m6 0h.01',
);
export const ItalicInfoIcon = drawIcon('M14.5 10l-2.5 9.5m1-9.5h-2.5m-.5 9.5h4m1.3-14h.01');
/**
 * The edge is wavy, not round, and AddCircleIcon has the same one. The mark inside starts at the
 * left edge, where the last arc ends.
 */
export const Info = drawIcon(
  'M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76m8.15 7.38l0-4m0-4l.01 0',
);
export const RefreshIcon = drawIcon(
  'M3 12a9 9 0 0 1 9-9 9.75 9.75 0 0 1 6.74 2.74l2.26 2.26m0-5v5h-5m5 4a9 9 0 0 1-9 9 9.75 9.75 0 0 1-6.74-2.74l-2.26-2.26m5 0h-5v5',
);
export const CheckBtnIcon = drawIcon('M20 6l-11 11-5-5');
/**
 * The right arrow points down and the left one up; each shaft is drawn after its head.
 */
export const SortingIcon = drawIcon('M21 16l-4 4-4-4m4 4v-16m-14 4l4-4 4 4m-4-4v16');
export const CashIcon = drawIcon(
  'M11 15h2a2 2 0 1 0 0-4h-3c-.6 0-1.1 .2-1.4 .6l-5.6 5.4m4 4l1.6-1.4c.3-.4 .8-.6 1.4-.6h4c1.1 0 2.1-.4 2.8-1.2l4.6-4.4a2 2 0 0 0-2.75-2.91l-4.2 3.9m-12.45 1.61l6 6m5.1-13a2.9 2.9 0 1 0 5.8 0 2.9 2.9 0 1 0-5.8 0m-10.1-4a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
);
export const CoinsIcon = drawIcon(
  'M13.74 17.74a6 6 0 1 1-7.48-7.48m8.74-4.26h1v4m-9.87 4.77l.87-.5 2 3.46m1-9.73a6 6 0 1 0 12 0 6 6 0 1 0-12 0',
);
/**
 * The six keys are short lines with round ends, in two rows that are 4 apart.
 */
export const DataphoneIcon = drawIcon(
  'M7 2h10a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-16a2 2 0 0 1 2-2m1.5 3.5h7v4h-7zm.5 8h.01m2.99 0h.01m2.99 0h.01m-6.01 4h.01m2.99 0h.01m2.99 0h.01',
);
export const LockIcon = drawIcon(
  'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zm2 0v-4a5 5 0 0 1 10 0v4',
);
export const PrinterIcon = drawIcon(
  'M6 18h-2a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-2m-12-9v-6a1 1 0 0 1 1-1h10a1 1 0 0 1 1 1v6m-11 5h10a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-10a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1z',
);
export const BarChartIcon = drawIcon('M3 3v16a2 2 0 0 0 2 2h16m-3-4v-8m-5 8v-12m-5 12v-3');
export const DangerIcon = drawIcon(
  'M12 16h.01m-.01-8v4m3.31-10a2 2 0 0 1 1.42 .59l4.68 4.68a2 2 0 0 1 .59 1.42v6.62a2 2 0 0 1-.59 1.42l-4.68 4.68a2 2 0 0 1-1.42 .59h-6.62a2 2 0 0 1-1.42-.59l-4.68-4.68a2 2 0 0 1-.59-1.42v-6.62a2 2 0 0 1 .59-1.42l4.68-4.68a2 2 0 0 1 1.42-.59z',
);
/**
 * Points to the top right, and OutcomeArrow to the bottom right. Corners at 1.1 and 14.9 leave
 * room for half of the 2.2 line, so the arrow just fits its box of 16.
 */
export const IncomeArrow = drawIcon('M1.1 1.1h13.8v13.8m-13.8 0l13.8-13.8', {
  size: [16, 16],
  stroke: 2.2,
  // Takes effect only when the caller gives neither `fill` nor `color`.
  colour: (colors) => colors.semantic.success.success_500,
});
export const OutcomeArrow = drawIcon('M1.1 1.1l13.8 13.8m0-13.8v13.8h-13.8', {
  size: [16, 16],
  stroke: 2.2,
  // The theme's danger colour sets this arrow apart from IncomeArrow. A `fill` given to both would
  // leave only their direction to tell them by.
  colour: (colors) => colors.semantic.danger.danger_500,
});
export const SmsIcon = drawIcon(
  'M22 17a2 2 0 0 1-2 2h-13.17a2 2 0 0 0-1.42 .59l-2.2 2.2a.71 .71 0 0 1-1.21-.5v-16.29a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2zm-15-6h10m-10 4h6m-6-8h8',
);
/**
 * To enlarge it, give both measures: at a width of 18 and the default height of 18, the scale
 * stays 1 and the chevron is only centred in a wider box.
 */
export const StretchedChevronRight = drawIcon('M1.5 1l6 8-6 8', {size: [9, 18]});
export const PlusCircleIcon = drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0m6 0h8m-4-4v8');
/**
 * The bar across comes last, from (2, 2) to (22, 22). The waves have gaps around it, so it can't
 * be removed to show a connection.
 */
export const OfflineIcon = drawIcon(
  'M12 20h.01m-3.51-3.57a5 5 0 0 1 7 0m-10.5-3.57a10 10 0 0 1 5.17-2.69m8.83 2.69a10 10 0 0 0-2.01-1.52m-14.99-2.52a15 15 0 0 1 4.18-2.64m15.82 2.64a15 15 0 0 0-11.29-3.76m-8.71-3.06l20 20',
);
export const GridIcon = drawIcon(
  'M4 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1zm11 0h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1zm0 11h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1zm-11 0h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1z',
);
/**
 * In spite of the name the edge is wavy, as in Info; PlusCircleIcon and RoundedAdd have a plain
 * circle.
 */
export const AddCircleIcon = drawIcon(
  'M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76m8.15-.62l0 8m-4-4l8 0',
);
export const ReceiptIcon = drawIcon(
  'M12 17v-10m4 1h-6a2 2 0 0 0 0 4h4a2 2 0 0 1 0 4h-6m-4-13a1 1 0 0 1 1-1 1.3 1.3 0 0 1 .7 .2l.93 .6a1.3 1.3 0 0 0 1.4 0l.94-.6a1.3 1.3 0 0 1 1.4 0l.93 .6a1.3 1.3 0 0 0 1.4 0l.93-.6a1.3 1.3 0 0 1 1.4 0l.94 .6a1.3 1.3 0 0 0 1.4 0l.93-.6a1.3 1.3 0 0 1 .7-.2 1 1 0 0 1 1 1v18a1 1 0 0 1-1 1 1.3 1.3 0 0 1-.7-.2l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.94 .6a1.3 1.3 0 0 1-1.4 0l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.93 .6a1.3 1.3 0 0 1-1.4 0l-.94-.6a1.3 1.3 0 0 0-1.4 0l-.93 .6a1.3 1.3 0 0 1-.7 .2 1 1 0 0 1-1-1z',
);
export const EyeIcon = drawIcon(
  'M2.06 12.35a1 1 0 0 1 0-.7 10.75 10.75 0 0 1 19.88 0 1 1 0 0 1 0 .7 10.75 10.75 0 0 1-19.88 0m6.94-.35a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
);
export const ReminderListIcon = drawIcon(
  'M16 4h2a2 2 0 0 1 2 2v2.51m-3 6.99v1.7l1 .62m-10-13.82h-2a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3.52m2.48-5a5 5 0 1 0 10 0 5 5 0 1 0-10 0m-3-15h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1z',
);
export const ThumbsUpIcon = drawIcon(
  'M15 5.88l-1 4.12h5.83a2 2 0 0 1 1.92 2.56l-2.33 8a2 2 0 0 1-1.92 1.44h-13.5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11l3.45-6.89a3.13 3.13 0 0 1 3 3.88m-8 4.12v12',
);
export const FlagIcon = drawIcon(
  'M4 22v-18a1 1 0 0 1 .4-.8 6 6 0 0 1 3.6-1.2c3 0 5 2 7.33 2q2 0 3.07-.8a1 1 0 0 1 1.6 .8v10a1 1 0 0 1-.4 .8 6 6 0 0 1-3.6 1.2c-3 0-5-2-8-2a6 6 0 0 0-4 1.53',
);
/**
 * The sign on the left and the arrow on the right are one path, so they can't have different
 * colours.
 */
export const MoneyDownIcon = drawIcon(
  'M13 7h-6a2.5 2.5 0 0 0 0 5h4a2.5 2.5 0 0 1 0 5h-7m5 3v-16m10 1v14m-3-3l3 3 3-3',
);
export const MedalIcon = drawIcon(
  'M7.21 15l-4.55-7.86a2 2 0 0 1 .13-2.2l1.61-2.14a2 2 0 0 1 1.6-.8h12a2 2 0 0 1 1.6 .8l1.6 2.14a2 2 0 0 1 .14 2.2l-4.55 7.86m-5.79-3l-5.88-9.8m7.88 9.8l5.88-9.8m-10.88 4.8h8m-9 10a5 5 0 1 0 10 0 5 5 0 1 0-10 0m5 1v-2h-.5',
);
/**
 * The frame of Date with six dots added. The step `m-8.01 4` takes back the .01 of the last dot,
 * so the second row starts at x 8, right under the first.
 */
export const CalendarIcon = drawIcon(
  'M8 2v3m8-3v3m-11-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zm-2 6h18m-13 4h.01m3.99 0h.01m3.99 0h.01m-8.01 4h.01m3.99 0h.01m3.99 0h.01',
);

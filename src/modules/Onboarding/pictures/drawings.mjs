// The pictures of the guided start, most of them on a canvas of 120 by 120. `scripts/draw.mjs` turns them into files.

import {
  backdrop,
  BELL,
  BLUE,
  bust,
  CREAM,
  disc,
  FOREST,
  GOLD,
  GREEN,
  LILAC,
  line,
  lines,
  MINT,
  NAVY,
  page,
  PEACH,
  phone,
  place,
  rect,
  RED,
  ROSE,
  shape,
  SILVER,
  SKIN,
  SKY,
  SLATE,
  turn,
  WHITE,
  YELLOW,
} from '../../core/design/images/pictures/shapes.mjs';

/**
 * The ground is drawn at its full radius; the rest is designed for a radius of 20 around the
 * origin and scaled to fit. A radius of 44 gives a scale of 2.2, so the head of 9 becomes 19.8.
 * Later parts cover earlier ones: shoulders, head, fringe, mouth. The shoulders' lower edge is an
 * arc of radius 20, so it follows the rim of the ground.
 */
const face = (x, y, radius, ground, hair, skin = PEACH) =>
  disc(x, y, radius, ground) +
  place(
    x,
    y,
    radius / 20,
    shape('M-13 15a13 12 0 0 1 26 0 20 20 0 0 1-26 0z', hair),
    disc(0, -3, 9, skin),
    shape('M-9.5-3a9.5 9.5 0 0 1 19 0c-6 0-9-2-11-5-2 3-5 4-8 5z', hair),
    line('M-3.2 0.5a3.6 3 0 0 0 6.4 0', NAVY, 1.4),
  );

/**
 * Centred on the origin and 20 units wide, from -10 to 10, which is why star divides its size by
 * 20.
 */
const STAR = 'M0-10l3 6.4 7 .9-5.2 4.8 1.4 6.9L0 5.6-6.2 9l1.4-6.9L-10-2.7l7-.9z';
/**
 * The stroke has the colour of the fill and just rounds the points, adding one unit on each side.
 * A size of 18 gives a scale of 0.9 and a full width of 19.8, which fits the canvas of 24.
 */
const star = (x, y, size) =>
  place(x, y, size / 20, `<path d="${STAR}" fill="${NAVY}" stroke="${NAVY}" stroke-width="2" stroke-linejoin="round"/>`);

/**
 * A plain string is a drawing on the usual canvas; an array puts its own width and height before
 * the drawing. Parts are joined in painting order, so moving one changes what it covers. In
 * fiveStars the outer stars hang lower: place -2 lands at x 18, y 23, and place 0 at x 60, y 13.
 */
export const drawings = {
  services:
    backdrop() +
    turn(45, 60, 58, rect(54.5, 40, 11, 62, SLATE, 5.5), disc(60, 32, 17, SLATE), rect(54, 12, 12, 21, CREAM, 2)) +
    turn(-45, 60, 58, rect(54, 50, 12, 52, GREEN, 6), rect(57.5, 22, 5, 30, SILVER), rect(55.5, 14, 9, 12, SILVER, 2)),
  shopfront:
    backdrop() +
    rect(28, 48, 64, 52, WHITE, 3) +
    rect(64, 62, 18, 38, NAVY, 2) +
    rect(36, 62, 21, 18, SKY, 2) +
    rect(24, 26, 72, 10, NAVY, 4) +
    [0, 1, 2, 3, 4, 5]
      .map((strip) => shape(`M${24 + strip * 12} 36h12v14a6 6 0 0 1-12 0z`, strip % 2 ? WHITE : GREEN))
      .join('') +
    disc(68, 82, 1.8, YELLOW),
  tables:
    backdrop() +
    rect(22, 58, 5, 42, SLATE, 2) +
    rect(22, 74, 20, 5, SLATE, 2) +
    rect(37, 76, 5, 24, SLATE, 2) +
    rect(93, 58, 5, 42, SLATE, 2) +
    rect(78, 74, 20, 5, SLATE, 2) +
    rect(78, 76, 5, 24, SLATE, 2) +
    rect(57, 62, 6, 36, GOLD) +
    rect(48, 96, 24, 5, GOLD, 2.5) +
    rect(34, 56, 52, 8, YELLOW, 4) +
    shape('M44 54a16 15 0 0 1 32 0z', GREEN) +
    disc(60, 37, 3, FOREST) +
    rect(41, 53, 38, 3, FOREST, 1.5),
  menu:
    backdrop() +
    rect(32, 20, 56, 78, GREEN, 6) +
    page(38, 26, 44, 66, lines(46, 62, [28, 20, 28])) +
    line('M53 34v19M48.5 34v5a4.5 4.5 0 0 0 9 0v-5', NAVY, 3) +
    shape('M70 32.5c-6 3-7.5 9-7.5 14.5h4v5.5a1.75 1.75 0 0 0 3.5 0z', NAVY),
  team:
    backdrop() +
    bust(36, 66, 1.15, GREEN) +
    bust(84, 66, 1.15, BLUE) +
    place(60, 74, 1.5, shape('M-17 18a17 16 0 0 1 34 0z', CREAM), shape('M-15 18a15 15 0 0 1 30 0z', NAVY)) +
    disc(60, 58, 15, CREAM) +
    disc(60, 58, 12.5, SKIN),
  regulars:
    backdrop() +
    bust(40, 70, 1.5, GREEN) +
    bust(80, 70, 1.5, NAVY) +
    shape('M60 44L47 31a8 8 0 0 1 13-9 8 8 0 0 1 13 9z', RED),
  fiveStars:
    face(60, 66, 44, CREAM, FOREST) +
    [-2, -1, 0, 1, 2].map((place) => star(60 + place * 21, 13 + place * place * 2.5, 17)).join(''),
  customerFaces: [
    128,
    39,
    [
      [MINT, NAVY],
      [SKY, '#6B3F1D', SKIN],
      [ROSE, FOREST],
      [LILAC, SLATE, '#B97F56'],
      [PEACH, GOLD, '#F3C9A0'],
    ]
      .map((colours, index) => {
        // Centres lie 22 apart, less than the 39 of a disc, so the faces overlap. The last one is
        // at 107.5 and ends at 127, within the width of 128.
        const x = 19.5 + index * 22;
        // The white disc is 2 units larger than the face and leaves a ring that sets it off from
        // the one it overlaps. Rows with two colours get the default skin.
        return disc(x, 19.5, 19.5, WHITE) + face(x, 19.5, 17.5, ...colours);
      })
      .join(''),
  ],
  quotationMark: [24, 24, [3, 14].map((x) => shape(`M${x} 19v-7a8 8 0 0 1 7-8v4a4 4 0 0 0-3 4h3v7z`, NAVY)).join('')],
  star: [24, 24, star(12, 12, 18)],
  phoneAlerts: [
    240,
    240,
    place(
      0,
      0,
      2,
      backdrop(),
      phone(36, 14, 48, 86, rect(40, 18, 40, 78, MINT, 6)),
      [
        [30, YELLOW],
        [52, GREEN],
        [74, BLUE],
      ]
        .map(
          ([y, colour], row) =>
            rect(24 + row * 4, y, 68, 17, WHITE, 5) +
            disc(34 + row * 4, y + 8.5, 5, colour) +
            lines(44 + row * 4, y + 4, [[38, 26], [30, 36], [36, 20]][row], SILVER, 6),
        )
        .join(''),
      disc(90, 26, 13, WHITE),
      disc(90, 26, 10.5, RED),
      place(90, 26, 0.19, `<g transform="translate(-60 -60)">${shape(BELL, WHITE)}${line('M52 94a9 7 0 0 0 16 0', WHITE, 7)}</g>`),
    ),
  ],
};

// The pictures of the Home tab. `scripts/draw.mjs` turns them into files.

import {
  backdrop,
  badge,
  banknote,
  BLUE,
  carton,
  cartons,
  coin,
  disc,
  dollar,
  GOLD,
  GREEN,
  LILAC,
  line,
  lines,
  MINT,
  NAVY,
  ORANGE,
  page,
  PEACH,
  PERSON,
  phone,
  place,
  receipt,
  rect,
  RED,
  ROSE,
  shape,
  SILVER,
  SKY,
  SLATE,
  terminal,
  turn,
  VIOLET,
  WHITE,
  YELLOW,
} from '../../src/modules/core/design/images/pictures/shapes.mjs';

const person = (x, y, scale, colour) => place(x, y, scale, PERSON.replaceAll(NAVY, colour));

const qrCode = (x, y, size) =>
  place(
    x,
    y,
    size / 21,
    [
      [0, 0],
      [14, 0],
      [0, 14],
    ]
      .map(([left, top]) => rect(left, top, 7, 7, NAVY, 1) + rect(left + 2, top + 2, 3, 3, WHITE))
      .join(''),
    rect(9, 1, 3, 3, NAVY),
    rect(9, 8, 3, 5, NAVY),
    rect(14, 9, 5, 3, NAVY),
    rect(10, 16, 3, 4, NAVY),
    rect(16, 15, 4, 4, NAVY),
  );

const shopFront = (x, y, scale, ...inside) =>
  place(
    x,
    y,
    scale,
    rect(6, 22, 60, 44, WHITE, 3),
    rect(12, 36, 22, 30, SLATE, 2),
    rect(40, 36, 20, 16, SKY, 2),
    [0, 1, 2, 3, 4, 5]
      .map((part) =>
        shape(`M${part * 12} 4h12v18a6 6 0 0 1-12 0z`, part % 2 ? WHITE : RED),
      )
      .join(''),
    rect(0, 0, 72, 8, NAVY, 3),
    ...inside,
  );

const cup = (x, y, scale) =>
  place(
    x,
    y,
    scale,
    shape('M0 0h30v14a12 12 0 0 1-12 12h-6a12 12 0 0 1-12-12z', RED),
    line('M30 4h3a5 5 0 0 1 0 10h-4', RED, 3.5),
    line('M10-5c-3-4 3-6 0-10M20-5c-3-4 3-6 0-10', SILVER, 3),
  );

/** What the app suggests, by the names of the files. */
const suggestions = {
  Productos:
    backdrop() +
    line('M18 34h12l10 40h44', NAVY, 6) +
    shape('M34 42h66l-9 30H42z', YELLOW) +
    line('M52 44l4 26M68 44v26M84 44l-4 26', GOLD, 3) +
    disc(48, 88, 8, NAVY) +
    disc(78, 88, 8, NAVY),
  'Recargas-celular':
    backdrop() +
    phone(36, 14, 46, 88, rect(40, 18, 38, 80, MINT, 6)) +
    line('M59 38v34M59 38l-12 12M59 38l12 12', GREEN, 7) +
    coin(88, 88, 14),
  'Consultar-saldo':
    backdrop() + turn(-8, 60, 46, banknote(30, 22, 60, 34)) + rect(20, 46, 78, 50, NAVY, 9) + rect(70, 62, 32, 18, YELLOW, 8) + disc(80, 71, 4, NAVY),
  'Crear-venta':
    backdrop(MINT) +
    receipt(32, 18, 52, 76, lines(41, 32, [34, 24, 30]), rect(41, 66, 20, 8, GREEN, 4)) +
    badge(86, 84, 'plus', GREEN, 15),
  'Crear-inventario': backdrop() + carton(24, 40, 66, 56) + badge(90, 38, 'plus', GREEN, 15),
  Datafono:
    backdrop(MINT) +
    turn(-8, 60, 60, place(8, 4, 1.05, terminal(22, 20, dollar(42, 37, 14, GREEN)))) +
    turn(10, 86, 74, rect(66, 58, 42, 28, BLUE, 4), rect(66, 65, 42, 6, NAVY), rect(71, 76, 12, 4, SKY, 2)),
  'Crear-gasto':
    backdrop(ROSE) +
    receipt(32, 18, 52, 76, lines(41, 32, [34, 24, 30]), rect(41, 66, 20, 8, RED, 4)) +
    badge(86, 84, 'plus', RED, 15),
  'Pago-servicios':
    backdrop() +
    page(26, 20, 54, 76, rect(26, 20, 54, 14, BLUE, 6), lines(35, 44, [34, 24, 34, 18])) +
    disc(84, 76, 20, WHITE) +
    disc(84, 76, 17, YELLOW) +
    shape('M87 62l-13 16h9l-3 12 13-16h-9z', NAVY),
  Promociones:
    backdrop(ROSE) +
    turn(
      -12,
      60,
      60,
      shape('M22 60l26-26h46a6 6 0 0 1 6 6v40a6 6 0 0 1-6 6H48z', RED),
      disc(42, 60, 5, ROSE),
      disc(64, 50, 5, WHITE),
      disc(84, 70, 5, WHITE),
      line('M84 46L64 74', WHITE, 5),
    ),
  Recompensas:
    backdrop() +
    rect(28, 54, 64, 44, YELLOW, 5) +
    rect(22, 42, 76, 16, GOLD, 5) +
    rect(53, 42, 14, 56, RED) +
    line('M60 40c-6-18-28-18-24-4 2 6 16 5 24 4zM60 40c6-18 28-18 24-4-2 6-16 5-24 4z', RED, 6),
  'Apuestas-deportivas':
    backdrop(MINT) +
    disc(60, 60, 34, WHITE) +
    shape('M60 46l13 10-5 15H52l-5-15z', NAVY) +
    line('M60 46V28M73 56l18-7M68 71l11 16M52 71L41 87M47 56l-18-7', NAVY, 4) +
    `<circle cx="60" cy="60" r="34" fill="none" stroke="${NAVY}" stroke-width="4"/>`,
  Estadisticas:
    backdrop(SKY) +
    rect(28, 68, 16, 30, BLUE, 4) +
    rect(52, 52, 16, 46, YELLOW, 4) +
    rect(76, 36, 16, 62, GREEN, 4) +
    line('M28 50l20-14 14 6 24-20', NAVY, 5) +
    disc(88, 21, 6, NAVY),
  Streaming:
    backdrop(LILAC) +
    rect(20, 30, 80, 54, NAVY, 8) +
    rect(26, 36, 68, 42, VIOLET, 4) +
    shape('M52 46v22l20-11z', WHITE) +
    rect(42, 90, 36, 6, NAVY, 3),
  Inventario: backdrop() + cartons,
  Deudas:
    backdrop() +
    rect(26, 22, 58, 76, NAVY, 7) +
    rect(32, 22, 52, 70, WHITE, 5) +
    lines(40, 34, [20, 14, 20, 14], SILVER, 12) +
    lines(66, 34, [11, 11, 11, 11], RED, 12) +
    coin(88, 84, 16),
  Clientes:
    backdrop(SKY) + person(34, 62, 1.25, SLATE) + person(86, 62, 1.25, SLATE) + disc(60, 52, 18, SKY) + person(60, 72, 1.9, BLUE),
  Proveedores:
    backdrop(PEACH) +
    rect(14, 36, 56, 44, ORANGE, 5) +
    shape('M74 48h16a6 6 0 0 1 5 3l10 15v14H74z', NAVY) +
    shape('M80 54h9l7 11H80z', SKY) +
    rect(14, 78, 91, 6, SLATE, 3) +
    [34, 86].map((x) => disc(x, 86, 10, NAVY) + disc(x, 86, 4, WHITE)).join('') +
    rect(24, 48, 22, 5, PEACH, 2.5),
  Mesas:
    backdrop(PEACH) +
    rect(18, 62, 84, 10, ORANGE, 5) +
    line('M34 72l-6 28M86 72l6 28', NAVY, 6) +
    cup(32, 34, 1) +
    disc(82, 56, 14, WHITE) +
    rect(64, 56, 36, 6, WHITE, 3) +
    disc(82, 40, 3, SLATE),
  'Ingresos-extra':
    backdrop(MINT) +
    [96, 86, 76].map((y) => coin(42, y, 15)).join('') +
    [96, 86, 76, 66, 56].map((y) => coin(78, y, 15)).join('') +
    line('M26 50l16-16 10 8 18-18M58 24h12v12', GREEN, 6),
  Empleados:
    backdrop(MINT) +
    rect(30, 26, 60, 72, WHITE, 8) +
    rect(50, 18, 20, 14, NAVY, 5) +
    person(60, 60, 1.15, GREEN) +
    lines(43, 84, [34], SILVER),
  'Catalogo-virtual':
    backdrop(LILAC) +
    phone(34, 14, 52, 90, rect(38, 18, 44, 82, LILAC, 6)) +
    shopFront(40, 30, 0.56) +
    rect(44, 76, 32, 6, VIOLET, 3) +
    rect(50, 86, 20, 5, SILVER, 2.5),
  'Menu-Digital':
    backdrop() + page(30, 16, 60, 86, rect(42, 26, 36, 5, RED, 2.5), qrCode(41, 40, 38), lines(44, 88, [32], SILVER)),
  Pedidos:
    backdrop() +
    shape('M28 44h64l6 54H22z', YELLOW) +
    line('M44 54V40a16 16 0 0 1 32 0v14', NAVY, 5) +
    lines(42, 72, [36, 24], GOLD, 10),
  'Virtual-Assistant':
    backdrop(LILAC) +
    line('M60 34V22', NAVY, 5) +
    disc(60, 20, 6, YELLOW) +
    rect(26, 34, 68, 50, VIOLET, 16) +
    rect(35, 44, 50, 28, WHITE, 12) +
    disc(49, 57, 5, NAVY) +
    disc(71, 57, 5, NAVY) +
    rect(18, 50, 8, 18, NAVY, 4) +
    rect(94, 50, 8, 18, NAVY, 4) +
    rect(40, 88, 40, 10, NAVY, 5),
};

const SIDE = 70;
const fit = (side, scene) => [side, side, place(0, 0, side / 120, scene)];

const faded = (scene) =>
  `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)" opacity="0.45">${scene}</g>`;

export const drawings = {
  pinlocation: fit(
    69,
    backdrop(SKY) +
      shape('M22 74l26-10 26 10 26-10v26L74 100 48 90 22 100z', MINT) +
      line('M48 64v26M74 74v26', GREEN, 3) +
      shape('M60 16a24 24 0 0 1 24 24c0 18-24 44-24 44S36 58 36 40a24 24 0 0 1 24-24z', RED) +
      disc(60, 40, 10, WHITE),
  ),
  ratings: fit(
    80,
    backdrop() +
      place(
        60,
        62,
        1,
        `<path d="M0-40l12 25 27 3-20 19 5 27L0 21l-24 13 5-27-20-19 27-3z" fill="${YELLOW}" stroke="${YELLOW}" stroke-width="8" stroke-linejoin="round"/>`,
        disc(-10, -4, 3.5, NAVY),
        disc(10, -4, 3.5, NAVY),
        line('M-9 7a10 8 0 0 0 18 0', NAVY, 4),
      ),
  ),
  ...Object.fromEntries(
    Object.entries(suggestions).flatMap(([name, scene]) => [
      [`suggestions/color/${name}`, fit(SIDE, scene)],
      [`suggestions/disabled/${name}`, fit(SIDE, faded(scene))],
    ]),
  ),
};

// The pictures of this folder, most of them on a canvas of 120 by 120. `scripts/draw.mjs` turns them into files.

import {
  backdrop,
  badge,
  bag,
  banknote,
  BELL,
  BLUE,
  carton,
  cartons,
  clock,
  coin,
  CREAM,
  disc,
  dollar,
  FOREST,
  gear,
  GOLD,
  GREEN,
  LILAC,
  line,
  lines,
  mark,
  MINT,
  MIST,
  NAVY,
  ORANGE,
  page,
  PEACH,
  pencil,
  PERSON,
  phone,
  place,
  printer,
  receipt,
  rect,
  RED,
  ring,
  ROSE,
  shape,
  shirt,
  SILVER,
  SKY,
  SLATE,
  terminal,
  turn,
  VIOLET,
  WHITE,
  YELLOW,
} from './shapes.mjs';

export const drawings = {
  fallback: rect(0, 0, 120, 120, MIST) + bag(SILVER),
  fallbackPurple: rect(0, 0, 120, 120, LILAC) + bag(VIOLET),
  tallimoIcon: rect(0, 0, 120, 120, YELLOW) + mark(60, 60, 1.3, NAVY),
  user: place(60, 60, 3, PERSON),
  reload: line('M98 60a38 38 0 1 1-11-27M90 12v23H67', NAVY, 11),

  inventory: backdrop() + cartons + badge(92, 34, 'plus'),
  sale:
    backdrop() +
    [86, 78, 70].map((y, row) => rect(row % 2 ? 26 : 22, y, 68, 12, row % 2 ? GREEN : FOREST, 5)).join('') +
    banknote(24, 40, 68, 38) +
    coin(90, 90, 14),
  expense:
    backdrop() +
    receipt(34, 20, 50, 76, lines(43, 32, [32, 22]), lines(43, 54, [18, 14, 18]), lines(67, 54, [9, 9, 9], NAVY)) +
    badge(86, 84, 'down', RED, 14),
  search:
    backdrop() +
    page(28, 22, 48, 66, lines(36, 32, [32, 24, 32, 18])) +
    line('M79 82l15 15', NAVY, 9) +
    disc(68, 70, 21, NAVY) +
    disc(68, 70, 15, SKY) +
    line('M60 67a9 9 0 0 1 6-6', WHITE, 3.5),
  editFile: backdrop() + page(32, 20, 54, 76, lines(41, 32, [36, 26, 36, 20, 30, 14])) + pencil(82, 76),
  error:
    backdrop(ROSE) +
    receipt(
      34,
      20,
      52,
      78,
      disc(50, 46, 3.5, NAVY),
      disc(70, 46, 3.5, NAVY),
      line('M50 64a11 9 0 0 1 20 0', NAVY, 4),
      lines(46, 76, [28]),
    ) +
    badge(88, 34, 'alert', RED, 14),
  noInventory:
    backdrop() +
    shape('M28 56h64v36a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6z', YELLOW) +
    shape('M28 56h64l-6 12H34z', GOLD) +
    shape('M28 56L16 46l14-8 14 18zM92 56l12-10-14-8-14 18z', '#F2C431') +
    line('M60 48V34M46 46l-8-12M74 46l8-12', SILVER, 4),
  delete:
    backdrop(ROSE) +
    shape('M36 44h48l-4 50a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6z', RED) +
    rect(30, 34, 60, 10, NAVY, 5) +
    line('M50 34v-6a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v6', NAVY, 5) +
    line('M51 56l2 30M69 56l-2 30', ROSE, 5),
  alert:
    backdrop(PEACH) +
    `<path d="M60 30L94 90H26z" fill="${ORANGE}" stroke="${ORANGE}" stroke-width="12" stroke-linejoin="round"/>` +
    line('M60 48v20M60 82v0.01', WHITE, 8),
  book:
    backdrop() +
    rect(30, 22, 62, 78, GREEN, 7) +
    rect(36, 88, 56, 8, WHITE, 3) +
    rect(30, 22, 9, 78, FOREST, 4) +
    page(50, 34, 32, 22, lines(55, 40, [22, 14])) +
    dollar(66, 72, 16, MINT),
  wifiOff:
    disc(60, 60, 56, SKY) +
    line('M28 52a46 46 0 0 1 64 0M39 65a30 30 0 0 1 42 0M50 78a14 14 0 0 1 20 0', SLATE, 8) +
    disc(60, 91, 5.5, SLATE) +
    badge(86, 86, 'cross', RED, 14),
  notification:
    backdrop() +
    shape(BELL, YELLOW) +
    line(`${BELL}M52 94a9 7 0 0 0 16 0M60 24v-5`, NAVY, 5) +
    disc(84, 34, 13, CREAM) +
    disc(84, 34, 10, RED),
  errorYellow: backdrop() + disc(60, 60, 36, YELLOW) + line('M60 42v22M60 79v0.01', NAVY, 8),
  checkList:
    backdrop() +
    rect(30, 24, 60, 76, NAVY, 8) +
    page(36, 32, 48, 62) +
    rect(46, 18, 28, 13, YELLOW, 5) +
    [46, 62, 78]
      .map(
        (y, row) =>
          disc(47, y, 5.5, row < 2 ? GREEN : SILVER) +
          (row < 2 ? line(`M44.7 ${y}l1.7 1.7 3-3.4`, WHITE, 1.8) : '') +
          rect(57, y - 2, 20, 4, row < 2 ? SLATE : SILVER, 2),
      )
      .join(''),
  partyPopper:
    backdrop() +
    shape('M28 98l18-48 28 28z', YELLOW) +
    shape('M36.5 75.5l14 14-9 3.4-8.5-8.5zM46 50l28 28-7.5 2.8L43 57.5z', GREEN) +
    line('M62 50c2-10-2-18-10-24M74 62c10-2 18 2 24 10M68 54c6-10 14-16 26-16', NAVY, 3.5) +
    [
      [40, 34, RED],
      [80, 26, GREEN],
      [98, 54, YELLOW],
      [84, 82, RED],
      [66, 32, BLUE],
      [90, 92, BLUE],
    ]
      .map(([x, y, colour]) => disc(x, y, 4, colour))
      .join('') +
    turn(30, 96, 28, rect(93, 25, 7, 7, ORANGE, 1.5)) +
    turn(20, 54, 20, rect(52, 16, 6, 6, ORANGE, 1.5)),
  successCheck: backdrop(MINT) + disc(60, 60, 36, GREEN) + line('M44 61l11 11 21-24', WHITE, 8),
  dollarYellow:
    backdrop() +
    disc(60, 63, 34, GOLD) +
    disc(60, 59, 34, YELLOW) +
    ring(60, 59, 26, GOLD, 3) +
    dollar(60, 59, 30, GOLD),
  money:
    backdrop() + turn(-8, 60, 60, banknote(24, 40, 72, 38)) + coin(40, 88, 12) + coin(64, 92, 10) + coin(84, 84, 13),
  // On coloured ground, so without a disc of their own.
  basket:
    rect(42, 26, 16, 36, GREEN, 5) +
    rect(46, 16, 8, 14, FOREST, 3) +
    disc(75, 42, 14, RED) +
    line('M75 30c0-5 3-8 7-9', FOREST, 4) +
    shape('M20 58h80l-9 38a9 9 0 0 1-9 7H38a9 9 0 0 1-9-7z', YELLOW) +
    rect(13, 51, 94, 13, GOLD, 6.5) +
    line('M44 74l3 17M60 74v17M76 74l-3 17', GOLD, 5),
  cash: turn(-8, 60, 54, banknote(16, 28, 88, 48)) + coin(36, 86, 14) + coin(62, 92, 12) + coin(86, 82, 15),
  walletMoney:
    backdrop() +
    turn(-10, 60, 40, banknote(32, 24, 54, 30)) +
    rect(24, 44, 72, 52, NAVY, 9) +
    rect(24, 44, 72, 12, '#394C60', 6) +
    rect(72, 62, 28, 18, YELLOW, 8) +
    disc(81, 71, 3.5, NAVY),
  phone:
    backdrop() +
    phone(38, 16, 44, 84, disc(60, 42, 10, MINT), place(60, 42, 0.5, PERSON), lines(48, 60, [24, 24, 16])) +
    badge(84, 84, 'check', GREEN, 14),

  noVariants:
    backdrop() +
    shirt(60, 51, 1.6, WHITE) +
    `<g stroke-dasharray="5 4">${ring(38, 95, 7.5, GOLD, 2.5)}${ring(60, 98, 7.5, GOLD, 2.5)}${ring(82, 95, 7.5, GOLD, 2.5)}</g>`,
  pressureCooker:
    backdrop() +
    rect(28, 56, 60, 42, SLATE, 10) +
    rect(24, 48, 68, 12, NAVY, 6) +
    rect(86, 62, 22, 9, NAVY, 4.5) +
    rect(52, 38, 12, 10, NAVY, 3) +
    disc(58, 35, 5, RED) +
    line('M42 38c-5-6 5-8 0-15M74 38c-5-6 5-8 0-15', SILVER, 4) +
    rect(36, 68, 5, 20, SILVER, 2.5),
  productVariant:
    backdrop() +
    shirt(60, 54, 1.7, GREEN) +
    disc(38, 94, 9, WHITE) +
    disc(60, 97, 9, WHITE) +
    disc(82, 94, 9, WHITE) +
    disc(38, 94, 7, GREEN) +
    disc(60, 97, 7, RED) +
    disc(82, 94, 7, BLUE),
  emptyDebts:
    backdrop() +
    page(
      30,
      22,
      54,
      74,
      lines(39, 34, [20, 26, 18, 24]),
      lines(67, 34, [9, 9, 9, 9], NAVY),
      line('M39 72h36', SILVER, 2),
      rect(39, 79, 14, 6, GREEN, 3),
    ) +
    badge(84, 84, 'check', GREEN, 15),
  growBusiness:
    backdrop() +
    rect(28, 72, 14, 28, YELLOW, 3) +
    rect(48, 58, 14, 42, YELLOW, 3) +
    rect(68, 44, 14, 56, GREEN, 3) +
    line('M26 58l18-16 14 8 28-28M72 22h14v14', NAVY, 5),
  shieldSecure:
    backdrop(MINT) +
    shape('M60 18l34 12v28c0 22-14 36-34 44-20-8-34-22-34-44V30z', GREEN) +
    shape('M60 18v84c-20-8-34-22-34-44V30z', FOREST) +
    line('M46 60l10 10 19-21', WHITE, 7),

  boxRounded:
    disc(60, 60, 60, YELLOW) +
    line('M60 94L30 77V43l30-17 30 17v34zM30 43l30 17 30-17M60 60v34M45 34.5l30 17', NAVY, 7),
  summaryRounded:
    disc(60, 60, 60, YELLOW) + line('M38 28h44v66l-7.3-6-7.3 6-7.4-6-7.3 6-7.3-6-7.4 6zM50 46h20M50 62h20', NAVY, 7),
  printer: backdrop() + printer(lines(47, 74, [26, 18])) + badge(92, 38, 'alert', RED, 13),
  bluetoothPrinter:
    backdrop() +
    printer(lines(47, 74, [26, 18])) +
    disc(92, 36, 17, WHITE) +
    disc(92, 36, 14, BLUE) +
    line('M87 31l10 10-5 5V26l5 5-10 10', WHITE, 2.5),
  usbPrinter:
    backdrop() +
    printer(lines(47, 74, [26, 18])) +
    disc(92, 36, 17, WHITE) +
    disc(92, 36, 14, SLATE) +
    line('M92 44V28M92 41l-5-4v-3M92 38l5-4v-2', WHITE, 2.4) +
    shape('M92 24l3 5h-6z', WHITE) +
    disc(87, 33, 2, WHITE) +
    rect(95.3, 29, 3.5, 3.5, WHITE),
  printerSettings:
    backdrop() + gear(54, 56, 32, NAVY, CREAM) + disc(86, 86, 20, CREAM) + gear(86, 86, 17, GREEN, CREAM),
  warningCone: [
    100,
    122,
    shape('M43 12a7 7 0 0 1 14 0l24 90H19z', ORANGE) +
      shape('M36.3 36h27.4l5.9 22H30.4zM24.8 79h50.4l4.8 18H20z', PEACH) +
      rect(8, 100, 84, 14, NAVY, 7),
  ],
  posTransactionStatus:
    backdrop() +
    page(40, 8, 28, 24, lines(46, 14, [16, 10], SILVER, 7)) +
    terminal(34, 28, line('M48 45l5 5 9-10', GREEN, 4)) +
    disc(84, 80, 19, WHITE) +
    disc(84, 80, 16, YELLOW) +
    line('M84 71v9l6 4', NAVY, 4),
  digitalBill:
    backdrop() +
    phone(44, 16, 48, 84, rect(48, 20, 40, 76, MINT, 6)) +
    receipt(26, 34, 44, 50, lines(34, 43, [28, 20, 28]), lines(34, 72, [12], GREEN)) +
    badge(86, 88, 'check', GREEN, 12),
  boxWarning: backdrop(PEACH) + carton(28, 44, 60, 54) + badge(86, 42, 'alert', ORANGE, 15),
  inventoryBox:
    backdrop() +
    rect(34, 30, 14, 36, GREEN, 5) +
    rect(38, 22, 6, 10, FOREST, 2) +
    disc(60, 50, 12, RED) +
    line('M60 39c0-4 2-6 5-7', FOREST, 3) +
    rect(74, 34, 16, 30, BLUE, 3) +
    rect(74, 42, 16, 10, WHITE) +
    rect(24, 58, 72, 40, YELLOW, 5) +
    line('M24 72h72M24 85h72', GOLD, 2.5) +
    rect(50, 66, 20, 10, GOLD, 5),

  profile:
    backdrop() +
    page(
      22,
      32,
      76,
      56,
      rect(22, 32, 76, 12, YELLOW, 6),
      disc(42, 64, 13, MINT),
      place(42, 65, 0.6, PERSON),
      lines(62, 54, [28, 20, 24]),
    ) +
    badge(92, 86, 'plus', GREEN, 13),
  timeIsMoney: backdrop() + clock(54, 56) + coin(84, 86, 16),
  web:
    backdrop() +
    rect(24, 28, 72, 52, NAVY, 7) +
    rect(29, 33, 62, 42, WHITE, 3) +
    rect(36, 56, 8, 13, YELLOW, 2) +
    rect(48, 48, 8, 21, YELLOW, 2) +
    rect(60, 40, 8, 29, GREEN, 2) +
    lines(74, 42, [12, 9, 12]) +
    rect(14, 82, 92, 8, SLATE, 4) +
    rect(50, 82, 20, 4, NAVY, 2),

  selectPosDrawerTopImage: [
    200,
    120,
    disc(100, 62, 56, CREAM) +
      `<ellipse cx="100" cy="108" rx="72" ry="5" fill="#FEE280"/>` +
      turn(-8, 62, 70, terminal(46, 38, dollar(66, 55, 13, GREEN))) +
      turn(8, 140, 70, terminal(116, 38, line('M130 55l5 5 9-10', GREEN, 4))) +
      terminal(80, 30, line('M93 49a9 9 0 0 1 14 0M97 52a4 4 0 0 1 6 0', GREEN, 3)),
  ],
  posAdModalHeaderBackground: [
    360,
    160,
    rect(0, 0, 360, 160, YELLOW) +
      disc(40, 150, 90, '#FEE280') +
      disc(330, 10, 80, '#FEE280') +
      coin(60, 46, 14) +
      coin(300, 116, 16) +
      coin(96, 112, 10) +
      coin(258, 36, 11),
  ],
};

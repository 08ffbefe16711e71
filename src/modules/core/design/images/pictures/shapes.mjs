// What the pictures are made of, as SVG.

export const NAVY = '#1A2732';
export const SLATE = '#5C7389';
export const SILVER = '#C3CCD5';
export const MIST = '#EAECF1';
export const WHITE = '#FFFFFF';
export const GOLD = '#987601';
export const YELLOW = '#FED74D';
export const CREAM = '#FFF1C2';
export const GREEN = '#10935C';
export const FOREST = '#0A5C3A';
export const MINT = '#D7F4E8';
export const RED = '#CC3E33';
export const ROSE = '#FFE2E0';
export const ORANGE = '#DB7500';
export const PEACH = '#FEE7CD';
export const BLUE = '#0B73DA';
export const SKY = '#CDE5FE';
export const VIOLET = '#842CAF';
export const LILAC = '#EAD7F4';
export const SKIN = '#E0A878';

export const rect = (x, y, width, height, fill, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
export const shape = (path, fill) => `<path d="${path}" fill="${fill}"/>`;
export const line = (path, colour, width = 4) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const ring = (x, y, radius, colour, width) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
export const turn = (angle, x, y, ...parts) => `<g transform="rotate(${angle} ${x} ${y})">${parts.join('')}</g>`;
export const place = (x, y, scale, ...parts) => `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;

const GROUNDS = {
  [CREAM]: '#FEE280',
  [ROSE]: '#F9C6C2',
  [MINT]: '#AFE3CB',
  [PEACH]: '#FBD0A0',
  [SKY]: '#A9D0FB',
  [LILAC]: '#D6B8E6',
};

/** Every scene stands on the same soft disc. */
export const backdrop = (tint = CREAM) =>
  disc(60, 60, 56, tint) + `<ellipse cx="60" cy="103" rx="38" ry="4" fill="${GROUNDS[tint]}"/>`;

const MARKS = {
  check: (colour) => line('M-5.5 0.5l4 4 7.5-8.5', colour),
  cross: (colour) => line('M-4.5-4.5l9 9M4.5-4.5l-9 9', colour),
  alert: (colour) => line('M0-6.5v7M0 6.5v0.01', colour, 4.5),
  plus: (colour) => line('M0-6v12M-6 0h12', colour),
  down: (colour) => line('M0-6v12M-5 1l5 5 5-5', colour),
};

/** Says in the corner of a scene what has happened. */
export const badge = (x, y, mark, colour = GREEN, radius = 13) =>
  disc(x, y, radius + 3, WHITE) + disc(x, y, radius, colour) + place(x, y, radius / 13, MARKS[mark](WHITE));

export const coin = (x, y, radius = 10) =>
  disc(x, y + radius * 0.14, radius, GOLD) +
  disc(x, y, radius, YELLOW) +
  place(x, y, radius / 10, ring(0, 0, 6.8, GOLD, 1.5), line('M0-3v6', GOLD, 2));

export const dollar = (x, y, size, colour) =>
  place(
    x,
    y,
    size / 20,
    line('M0-10v20M5-5.5a4 3.5 0 0 0-4-2.5h-2a4 4 0 0 0 0 8h2a4 4 0 0 1 0 8h-2a4 3.5 0 0 1-4-2.5', colour, 3.2),
  );

/** Written lines, each as long as given. */
export const lines = (x, y, lengths, colour = SILVER, gap = 9) =>
  lengths.map((length, row) => rect(x, y + row * gap, length, 4, colour, 2)).join('');

export const page = (x, y, width, height, ...content) => rect(x, y, width, height, WHITE, 6) + content.join('');

/** A sheet torn off a printer. */
export const receipt = (x, y, width, height, ...content) => {
  const teeth = Math.round(width / 8);
  const step = width / teeth;
  const edge = Array.from({length: teeth}, () => `l${-step / 2}-5 ${-step / 2} 5`).join('');
  return (
    shape(`M${x + 5} ${y}h${width - 10}a5 5 0 0 1 5 5v${height - 5}${edge}v${5 - height}a5 5 0 0 1 5-5z`, WHITE) +
    content.join('')
  );
};

export const banknote = (x, y, width = 56, height = 30) =>
  rect(x, y, width, height, GREEN, 5) +
  `<rect x="${x + 4}" y="${y + 4}" width="${width - 8}" height="${height - 8}" rx="3" fill="none" stroke="${MINT}" stroke-width="1.5"/>` +
  disc(x + width / 2, y + height / 2, 7, MINT) +
  dollar(x + width / 2, y + height / 2, 9, GREEN);

export const carton = (x, y, width = 52, height = 42) =>
  rect(x, y, width, height, YELLOW, 4) +
  rect(x, y, width, height * 0.28, '#F2C431', 4) +
  rect(x + width / 2 - 6, y, 12, height * 0.42, GOLD) +
  rect(x + 6, y + height - 10, 14, 4, GOLD, 2);

/** A stock of goods. */
export const cartons = carton(22, 60, 42, 40) + carton(67, 66, 32, 34) + carton(38, 22, 38, 35);

export const phone = (x, y, width, height, ...content) =>
  rect(x, y, width, height, NAVY, 9) + rect(x + 4, y + 4, width - 8, height - 8, WHITE, 6) + content.join('');

export const terminal = (x, y, ...screen) =>
  rect(x, y, 40, 66, NAVY, 8) +
  rect(x + 5, y + 6, 30, 22, MINT, 4) +
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2].map((column) =>
        rect(
          x + 6 + column * 10,
          y + 34 + row * 9,
          8,
          6,
          row === 2 && column === 2 ? GREEN : row === 2 && column === 0 ? RED : MIST,
          2,
        ),
      ),
    )
    .join('') +
  screen.join('');

export const printer = (...paper) =>
  rect(36, 26, 48, 26, SILVER, 4) +
  rect(24, 44, 72, 40, NAVY, 8) +
  disc(34, 54, 3, YELLOW) +
  rect(34, 64, 52, 6, '#0D151C', 3) +
  receipt(40, 66, 40, 30, ...paper);

export const pencil = (x, y) =>
  turn(
    45,
    x,
    y,
    rect(x - 4.5, y - 22, 9, 30, YELLOW),
    rect(x - 4.5, y - 28, 9, 7, RED, 2),
    shape(`M${x - 4.5} ${y + 8}h9l-4.5 9z`, PEACH),
    shape(`M${x - 1.7} ${y + 13.5}h3.4l-1.7 3.5z`, NAVY),
  );

export const PERSON = disc(0, -9, 8, NAVY) + shape('M-15 15a15 13 0 0 1 30 0z', NAVY);

/** Head and shoulders. */
export const bust = (x, y, scale, coat, skin = SKIN) =>
  place(x, y, scale, shape('M-15 18a15 15 0 0 1 30 0z', coat), disc(0, -7, 9, skin));

export const clock = (x, y) =>
  disc(x, y, 34, NAVY) +
  disc(x, y, 27, WHITE) +
  line(`M${x} ${y - 17}v17l11 8`, NAVY, 5) +
  [0, 90, 180, 270].map((angle) => turn(angle, x, y, disc(x, y - 23, 1.8, SLATE))).join('');

export const gear = (x, y, radius, fill, hole) =>
  Array.from({length: 8}, (_, tooth) =>
    turn(tooth * 45, x, y, rect(x - radius * 0.19, y - radius, radius * 0.38, radius, fill, radius * 0.08)),
  ).join('') +
  disc(x, y, radius * 0.76, fill) +
  disc(x, y, radius * 0.34, hole);

export const mark = (x, y, scale, colour) =>
  place(
    x,
    y,
    scale,
    line('M-26-19h52M0-19v44', colour, 12),
    `<g opacity="0.45">${line('M-15 8v15M16-1v24', colour, 8)}</g>`,
  );

export const shirt = (x, y, scale, fill) =>
  place(x, y, scale, shape('M-9-17l-14 7 5 12 6-2v18h24V0l6 2 5-12-14-7a9 6 0 0 1-18 0z', fill));

export const bag = (colour) => line('M40 50h40l4 38H36zM49 50v-5a11 11 0 0 1 22 0v5M50 66a10 8 0 0 0 20 0', colour, 5);

export const BELL =
  'M60 24a24 24 0 0 1 24 24c0 20 4 24 9 30a3.5 3.5 0 0 1-3 6H30a3.5 3.5 0 0 1-3-6c5-6 9-10 9-30a24 24 0 0 1 24-24z';

/** Flat drawings of goods on a square of 120, put together from a few shapes and colours. */
const DARK = '#1A2732';
const SHADOW = '<ellipse cx="60" cy="103" rx="34" ry="4" fill="#1A2732" opacity=".12"/>';

const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}"/>`;
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const line = (d: string, color: string, width = 3) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

/** A bag of grains, sugar or crisps. */
export const bag = (color: string, label: string, content: string) =>
  SHADOW +
  path('M33 28q27-6 54 0l3 66q-30 9-60 0z', color) +
  path('M33 28q27-6 54 0l-1 8q-26-5-52 0z', DARK + '26') +
  disc(60, 66, 19, label) +
  [[-7, -3], [4, -7], [7, 3], [-3, 6], [0, -1]].map(([x, y]) => oval(60 + x!, 66 + y!, 7, 4.5, content)).join('');

export const bottle = (content: string, cap: string, label: string) =>
  SHADOW +
  rect(52, 14, 16, 10, cap, 2) +
  path('M53 24h14v9q13 7 13 20v40q0 9-9 9H49q-9 0-9-9V53q0-13 13-20z', content) +
  rect(40, 58, 40, 24, label) +
  line('M47 50v-2q0-5 5-9', '#FFFFFF99', 3);

export const can = (color: string, band: string) =>
  SHADOW +
  rect(38, 24, 44, 78, color, 8) +
  rect(38, 46, 44, 30, band) +
  oval(60, 27, 40, 9, '#D5DCE3') +
  oval(60, 27, 14, 3.5, '#8496A8') +
  disc(60, 61, 8, color);

/** A flat can, as fish comes in. */
export const tin = (color: string, mark: string) =>
  SHADOW +
  path('M24 58v28q0 14 36 14t36-14V58z', color) +
  oval(60, 58, 72, 24, '#D5DCE3') +
  oval(60, 58, 58, 17, '#BAC6D1') +
  path('M42 82q14-10 28 0l8-6v12l-8-6q-14 10-28 0z', mark);

export const carton = (color: string, label: string) =>
  SHADOW +
  path('M38 42l10-18h24l10 18z', '#FFFFFF') +
  rect(46, 16, 28, 9, color, 2) +
  rect(38, 42, 44, 60, color, 3) +
  path('M38 66q11-9 22 0t22 0v20H38z', label);

export const pot = (color: string, lid: string) =>
  SHADOW + path('M36 44h48l-6 54q-18 6-36 0z', color) + rect(32, 36, 56, 10, lid, 4) + oval(60, 70, 24, 20, '#FFFFFFCC');

export const box = (color: string, label: string) =>
  SHADOW + rect(24, 44, 72, 56, color, 4) + rect(24, 44, 72, 12, DARK + '26', 4) + rect(36, 64, 48, 24, label, 4);

export const cheese = () =>
  SHADOW +
  path('M20 72l54-34q22 10 26 34z', '#FFE9A3') +
  path('M20 72h80v26H20z', '#FED74D') +
  [[38, 84, 6], [62, 90, 4], [80, 80, 6], [68, 60, 5]].map(([x, y, r]) => disc(x!, y!, r!, '#E5B800')).join('');

export const eggs = () =>
  SHADOW +
  [[40, 58], [80, 58], [60, 50]].map(([x, y]) => oval(x!, y!, 30, 40, x === 60 ? '#F6D3B0' : '#EDBE92')).join('') +
  path('M18 66h84l-8 32q-34 6-68 0z', '#8F9FAE') +
  line('M40 68v28M60 68v30M80 68v28', '#6F8193', 2);

export const loaf = (slices: boolean) =>
  SHADOW +
  path('M18 60q0-22 24-22h36q24 0 24 22 0 8-6 10v28H24V70q-6-2-6-10z', '#D9964F') +
  path('M26 62q0-16 18-16h32q18 0 18 16 0 6-6 7v22H32V69q-6-1-6-7z', slices ? '#FBE3BF' : '#E8AE6B') +
  (slices ? '' : line('M44 54l8 12M58 52l8 12M72 54l8 12', '#B87333', 4));

export const bun = (color: string, mark: string) =>
  SHADOW +
  oval(60, 72, 78, 52, color) +
  path('M24 66q36-34 72 0-36-10-72 0z', '#FFFFFF40') +
  line('M44 58q6 8 4 18M60 54q6 10 4 22M76 58q4 8 2 18', mark, 3);

export const ring = () => SHADOW + `<circle cx="60" cy="66" r="25" fill="none" stroke="#E3A04F" stroke-width="20"/>` + line('M40 50q20-16 40 0', '#FBE3BF', 4);

export const slice = (cake: string, cream: string) =>
  SHADOW + path('M18 60l58-24 26 24z', cream) + path('M18 60h84v36H18z', cake) + rect(18, 74, 84, 7, cream) + disc(76, 38, 7, '#D13C3C');

export const fruit = (color: string, leaf = '#109259') =>
  SHADOW + oval(60, 68, 66, 62, color) + oval(44, 56, 14, 18, '#FFFFFF55') + path('M60 40q-14-14-24-6 10 12 24 6 8-16 22-10-4 12-22 10z', leaf);

export const bananas = () =>
  SHADOW + path('M28 34q4 44 66 46 6 6 0 10-70 10-76-50z', '#FED74D') + path('M30 30q14 34 66 36 4 6 0 10Q34 78 26 36z', '#FFE68A') + rect(25, 22, 8, 14, '#8A6D00', 3);

export const onion = () =>
  SHADOW + path('M60 24q4 16 22 26 16 12 10 30-8 18-32 18T28 80q-6-18 10-30 18-10 22-26z', '#C04F8A') + line('M60 40q-16 24-6 54M60 40q16 24 6 54', '#E7A3C5', 3);

export const potatoes = () =>
  SHADOW + oval(44, 76, 48, 40, '#B98A4E') + oval(80, 80, 42, 34, '#A67739') + oval(64, 56, 46, 36, '#CC9F63') + [[54, 52], [74, 60], [38, 76], [84, 80]].map(([x, y]) => disc(x!, y!, 2, '#7E5826')).join('');

export const avocado = () =>
  SHADOW + path('M60 20q16 2 20 26 16 14 12 32-8 22-32 22T28 78q-4-18 12-32 4-24 20-26z', '#2F6B3A') + path('M60 30q10 2 13 22 14 12 10 26-6 14-23 14t-23-14q-4-14 10-26 3-20 13-22z', '#D6E58A') + disc(60, 74, 13, '#8A5A2B');

export const soap = (color: string) =>
  SHADOW + rect(22, 52, 76, 46, color, 18) + rect(34, 62, 52, 24, '#FFFFFF66', 10) + [[36, 38, 8], [54, 30, 5], [72, 40, 9]].map(([x, y, r]) => disc(x!, y!, r!, '#CDE5FE')).join('');

export const tube = (color: string, cap: string) =>
  SHADOW + path('M34 22h52l-10 60H44z', '#FFFFFF') + path('M37 42h46l-4 24H41z', color) + rect(46, 82, 28, 18, cap, 4);

export const rolls = () =>
  SHADOW + [[40, 40], [80, 40], [40, 78], [80, 78]].map(([x, y]) => disc(x!, y!, 19, '#FFFFFF') + disc(x!, y!, 7, '#C9D3DC') + disc(x!, y!, 4, '#8F9FAE')).join('');

export const cookies = () =>
  SHADOW + [[44, 76, 24], [78, 74, 22], [62, 50, 24]].map(([x, y, r]) => disc(x!, y!, r!, '#D9964F') + [[-8, -6], [7, -4], [-3, 7], [9, 8]].map(([dx, dy]) => disc(x! + dx!, y! + dy!, 3, '#6B4423')).join('')).join('');

export const lollipop = () =>
  rect(57, 62, 6, 44, '#FFFFFF', 3) + disc(60, 44, 27, '#D13C3C') + line('M60 44q8-8 12 2t-12 14-20-14 20-22', '#FFB3B3', 5);

export const chocolate = () =>
  SHADOW + rect(34, 20, 52, 80, '#6B4423', 4) + [28, 45].flatMap((y) => [40, 62].map((x) => rect(x, y, 18, 13, '#8A5A2B', 2))).join('') + path('M32 62l8-5 8 5 8-5 8 5 8-5 8 5 8-5v42H32z', '#D13C3C');

export const socks = () =>
  SHADOW + path('M36 20h26v42l18 18q6 12-6 18-10 4-18-4L36 72z', '#0F6FDE') + rect(34, 18, 30, 11, '#FED74D', 3) + path('M66 88l12-10q8 12-4 19z', '#FED74D') + rect(36, 38, 26, 6, '#CDE5FE');

export const juice = (color: string, picture: string) =>
  SHADOW + rect(36, 34, 48, 68, color, 4) + rect(36, 34, 48, 12, '#FFFFFF66', 4) + line('M66 34V18l12-4', '#D13C3C', 4) + disc(60, 72, 14, picture);

export const mug = (drink: string, foam = '') =>
  SHADOW + `<path d="M82 54h8q12 0 12 13t-14 13h-8" fill="none" stroke="#FFFFFF" stroke-width="7"/>` + path('M26 46h58v32q0 20-20 20H46q-20 0-20-20z', '#FFFFFF') + oval(55, 46, 58, 16, '#E4EAF0') + oval(55, 46, 50, 12, drink) + (foam && oval(55, 46, 26, 6, foam)) + line('M44 30q-5-6 0-12M60 30q-5-6 0-12', '#FFFFFFAA', 4);

/** Food on a plate, each thing with its place, size and colour. */
export const plate = (...food: [x: number, y: number, width: number, height: number, color: string][]) =>
  disc(60, 62, 46, '#FFFFFF') + disc(60, 62, 36, '#E9EEF3') + food.map((thing) => oval(...thing)).join('');

export const glass = (drink: string, fruitColor: string) =>
  SHADOW + path('M36 30h48l-7 70H43z', '#FFFFFFAA') + path('M38 46h44l-5 50H43z', drink) + disc(80, 34, 12, fruitColor) + line('M62 50V14', '#D13C3C', 4);

export const sun = () =>
  Array.from({length: 8}, (_, index) => `<rect x="56" y="14" width="8" height="18" rx="4" fill="#1A2732" transform="rotate(${index * 45} 60 60)"/>`).join('') + disc(60, 60, 23, '#1A2732');

export const moon = () => path('M74 24a40 40 0 1 0 22 58A34 34 0 0 1 74 24z', '#FED74D') + disc(88, 44, 4, '#FFFFFF') + disc(98, 62, 3, '#FFFFFF');

export const person = (skin: string, hair: string, clothes: string, hasLongHair: boolean) =>
  (hasLongHair ? rect(32, 30, 56, 62, hair, 28) : '') + path('M18 120q2-34 42-34t42 34z', clothes) + rect(51, 70, 18, 24, skin, 9) + oval(60, 54, 42, 50, skin) + path('M38 52q-2-28 22-28t22 28q-8-4-12-14-12 12-32 14z', hair) + disc(52, 56, 2.5, DARK) + disc(68, 56, 2.5, DARK) + line('M52 66q8 7 16 0', DARK, 2.5);

import {resPx, resText} from 'native-ui-kit';

export const colors = {
  primary: {100: '#FFF1C2', 300: '#FEE280', 500: '#FED74D', 900: '#987601'},
  neutrals: {
    white: '#FFFFFF',
    200: '#F3F5F7',
    300: '#EAECF1',
    400: '#DDE2E8',
    500: '#C3CCD5',
    600: '#8799AB',
    700: '#5C7389',
    800: '#394C60',
    900: '#1A2732',
  },
  semantic: {
    success: {100: '#D7F4E8', 500: '#10935C', 900: '#0A5C3A'},
    danger: {100: '#FFE2E0', 500: '#CC3E33', 900: '#891810'},
    info: {100: '#CDE5FE', 500: '#0B73DA', 900: '#074583'},
    warning: {100: '#FEE7CD', 500: '#DB7500', 900: '#804400'},
  },
  accent: {
    grape: {100: '#EAD7F4', 500: '#842CAF', 900: '#410A5C'},
    aqua: {100: '#D7F4E8', 500: '#10935C', 900: '#0A5C3A'},
  },
} as const;

type PathIn<Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string ? `${Name}` : `${Name}.${PathIn<Group[Name]>}`;
}[keyof Group & (string | number)];

/** A colour by its groups and shade, such as "semantic.danger.500". */
export type ColorPath = PathIn<typeof colors>;

export function defineUnits<Name extends string>(table: Record<Name, number>) {
  return Object.fromEntries(Object.entries<number>(table).map(([name, length]) => [name, resPx(length)])) as Record<
    Name,
    number
  >;
}

function defineTypographies<Name extends string>(table: Record<Name, [fontSize: number, lineHeight: number]>) {
  return Object.fromEntries(
    Object.entries<[number, number]>(table).map(([name, [fontSize, lineHeight]]) => [
      name,
      {fontSize: resText(fontSize), lineHeight: resText(lineHeight)},
    ]),
  ) as Record<Name, {fontSize: number; lineHeight: number}>;
}

export const spacing = defineUnits({xxs: 4, xs: 8, sm: 12, m: 16, l: 24, xl: 32, xxl: 40, xxxl: 48});

export const corners = defineUnits({xs: 4, s: 8, m: 12, l: 16});

export const typographies = defineTypographies({
  xxl: [24, 32],
  xl: [20, 32],
  l: [18, 24],
  m: [16, 24],
  sm: [14, 20],
  xs: [12, 16],
  xxs: [10, 12],
});

export type SpacingName = keyof typeof spacing;
export type CornerName = keyof typeof corners;
export type TypographyName = keyof typeof typographies;

/** A text without a dot is a colour already; an unknown path has none. */
export function getColorValue(path: ColorPath): string;
export function getColorValue(path: unknown): string | undefined;
export function getColorValue(path: unknown) {
  if (typeof path !== 'string' || !path.includes('.')) return typeof path === 'string' ? path : undefined;

  let found: unknown = colors;
  for (const name of path.split('.')) {
    found = Object.hasOwn(Object(found), name) ? (found as Record<string, unknown>)[name] : undefined;
  }
  return typeof found === 'string' ? found : undefined;
}

export const theme = {colors, corners, spacing, typographies, getColorValue};

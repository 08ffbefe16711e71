import {StyleSheet, type DimensionValue, type StyleProp} from 'react-native';
import {isNameIn} from './serverValues';
import {colors, corners, getColorValue, spacing, type ColorPath, type CornerName, type SpacingName} from './tokens';

type Length = SpacingName | DimensionValue;

type SideText = SpacingName | `${number}` | `${number}px`;
type SideRecord<Value> = {top?: Value; right?: Value; bottom?: Value; left?: Value};

/** "m" for all sides, "xs 0" for vertical and horizontal, or top, right, bottom and left. */
export type Space = SideText | `${SideText} ${SideText}` | `${SideText} ${SideText} ${string}` | SideRecord<Length>;

type BorderText = `${number} solid ${ColorPath}` | `${number}px solid ${string}`;
type Border = BorderText | SideRecord<BorderText> | null;

export interface BoxTokens {
  row?: boolean;
  /** Takes the free space of its parent. */
  expand?: boolean;
  align?: 'center' | 'flex-start' | 'flex-end';
  justify?: 'center' | 'space-between' | 'flex-start';
  width?: Length;
  height?: Length;
  radius?: CornerName | number;
  padding?: Space;
  margin?: Space;
  background?: ColorPath;
  rawBackground?: string;
  border?: Border;
  /** Takes the border's width off the padding, so that a border leaves the size as it is. */
  paddingNormalization?: boolean;
}

const ALIGNMENTS = ['center', 'flex-start', 'flex-end', 'stretch', 'baseline'];
const DISTRIBUTIONS = ['center', 'flex-start', 'flex-end', 'space-between', 'space-around', 'space-evenly'];
const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;

type SideKey<Name extends string, End extends string = ''> = `${Name}${(typeof SIDES)[number]}${End}`;

/** What the tokens set on views and texts. */
type BoxStyle = Partial<
  Record<SideKey<'padding' | 'margin'>, DimensionValue> &
    Record<SideKey<'border', 'Width'> | 'borderWidth', number> &
    Record<SideKey<'border', 'Color'> | 'borderColor' | 'backgroundColor', string>
>;

/** Turns the token properties into a style, under the `style` that the caller gave. */
export function resolveBoxProps<Style extends object, Props extends object>({
  row,
  expand,
  align,
  justify,
  width,
  height,
  radius,
  padding,
  margin,
  background,
  rawBackground,
  border,
  paddingNormalization,
  style,
  ...otherProps
}: Props & BoxTokens & {style?: StyleProp<Style>}) {
  const borderStyle = createBorder(border);
  const tokenStyle = dropGaps({
    flexDirection: row ? 'row' : undefined,
    flex: expand ? 1 : undefined,
    alignItems: ALIGNMENTS.includes(align as string) ? align : undefined,
    justifyContent: DISTRIBUTIONS.includes(justify as string) ? justify : undefined,
    width: readLength(width),
    height: readLength(height),
    borderRadius: readLength(radius, corners),
    backgroundColor: rawBackground ?? getColorValue(background),
    ...borderStyle,
    ...createSpace('padding', padding, paddingNormalization ? borderStyle : {}),
    ...createSpace('margin', margin),
  });
  return {...otherProps, style: layOver(tokenStyle, style)};
}

/** The caller's style wins, also where it names all sides at once and the tokens each of them. */
export function layOver<Style extends object>(tokenStyle: object, style: StyleProp<Style>) {
  const own = (StyleSheet.flatten(style) ?? {}) as Record<string, unknown>;
  const sides: Record<string, unknown> = {};
  for (const space of ['padding', 'margin']) {
    const vertical = own[`${space}Vertical`] ?? own[space];
    const horizontal = own[`${space}Horizontal`] ?? own[space];
    Object.assign(sides, {
      [`${space}Top`]: vertical,
      [`${space}Bottom`]: vertical,
      [`${space}Right`]: horizontal,
      [`${space}Left`]: horizontal,
    });
  }
  return {...tokenStyle, ...dropGaps(sides), ...own} as Style;
}

export function createSpace(name: 'padding' | 'margin', space: unknown, border: BoxStyle = {}): BoxStyle {
  const lengths = readSides(space).map((side) => readLength(side));
  return dropGaps(
    Object.fromEntries(
      SIDES.map((side, index) => {
        const length = lengths[index];
        const borderWidth = border[`border${side}Width`] ?? border.borderWidth;
        const isNarrowed = typeof length === 'number' && borderWidth !== undefined;
        return [`${name}${side}`, isNarrowed ? Math.max(0, length - borderWidth) : length];
      }),
    ),
  );
}

function readSides(space: unknown): unknown[] {
  if (typeof space === 'object' && space !== null) {
    const {top, right, bottom, left} = space as SideRecord<unknown>;
    return [top, right, bottom, left];
  }
  const [top, right = top, bottom = top, left = right] = String(space ?? '')
    .trim()
    .split(/\s+/);
  return [top, right, bottom, left];
}

function readLength(length: unknown, units: Record<string, number> = spacing): DimensionValue | undefined {
  if (typeof length === 'number') return Number.isFinite(length) ? length : undefined;
  if (typeof length !== 'string') return undefined;
  if (isNameIn(units, length)) return units[length];
  if (length === 'auto' || /^-?[\d.]+%$/.test(length)) return length as DimensionValue;
  return /^-?[\d.]+(px)?$/.test(length) ? Number.parseFloat(length) : undefined;
}

function createBorder(border: unknown): BoxStyle {
  if (typeof border !== 'object' || border === null) {
    const {width, color} = readBorder(border);
    return width === undefined ? {} : {borderWidth: width, borderColor: color};
  }
  const texts = readSides(border);
  return dropGaps(
    Object.fromEntries(
      SIDES.flatMap((side, index) => {
        const {width, color} = readBorder(texts[index]);
        return [
          [`border${side}Width`, width],
          [`border${side}Color`, color],
        ];
      }),
    ),
  );
}

function readBorder(border: unknown): {width?: number; color?: string} {
  const [width = '', , color] = typeof border === 'string' ? border.trim().split(/\s+/) : [];
  const points = Number.parseFloat(width);
  return Number.isFinite(points) ? {width: points, color: getColorValue(color) ?? colors.neutrals[500]} : {};
}

/** A member without a value would still replace the one it is laid over. */
function dropGaps(style: Record<string, unknown>): BoxStyle {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
}

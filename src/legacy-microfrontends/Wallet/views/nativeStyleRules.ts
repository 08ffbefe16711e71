import {resPx} from 'native-ui-kit';
import {corners, getColorValue, spacing, typographies} from '../components/foundations/tokens';
import type {StyleRuleValues} from './drawView';
import type {StyleRuleName} from './viewLanguage';

type Value = StyleRuleValues[number];
type StyleRule = (values: StyleRuleValues) => object;

/** A number is a length of the design, a text a token, a share or plain pixels; a leading "-" turns it round. */
function getValue(value: Value, tokens: Record<string, number> = spacing) {
  if (typeof value === 'number') return resPx(value);
  if (value === undefined || value === 'auto' || value.endsWith('%')) return value;

  const [, minus, length = ''] = /^(-?)(.*)$/.exec(value) ?? [];
  const size = Object.hasOwn(tokens, length) ? tokens[length] : Number(length.replace(/px$/, '') || NaN);
  // A text that is no length leaves its property as it was: layouts break over "not a number".
  return size === undefined || Number.isNaN(size) ? undefined : size * (minus ? -1 : 1);
}

type Side = 'Top' | 'Right' | 'Bottom' | 'Left';
const SIDES = {
  '': ['Top', 'Left', 'Right', 'Bottom'],
  x: ['Left', 'Right'],
  y: ['Top', 'Bottom'],
  t: ['Top'],
  r: ['Right'],
  b: ['Bottom'],
  l: ['Left'],
} as const satisfies Record<string, Side[]>;

const setAll = (names: readonly string[], value: unknown) => Object.fromEntries(names.map((name) => [name, value]));

const always =
  (style: object): StyleRule =>
  () =>
    style;

const set =
  (...names: string[]): StyleRule =>
  ([value]) =>
    setAll(names, value);

const setLength =
  (...names: string[]): StyleRule =>
  ([value]) =>
    setAll(names, getValue(value));

const setColor =
  (name: string): StyleRule =>
  ([value]) => ({[name]: getColorValue(value)});

const setCorners =
  (...names: string[]): StyleRule =>
  ([value]) =>
    setAll(
      names.map((name) => `border${name}Radius`),
      getValue(value, corners),
    );

/** One rule for each choice of sides, such as `m`, `mx` and `mt`. */
const forSides = <Prefix extends string>(prefix: Prefix, createRule: (sides: readonly Side[]) => StyleRule) =>
  Object.fromEntries(Object.entries(SIDES).map(([suffix, sides]) => [prefix + suffix, createRule(sides)])) as Record<
    `${Prefix}${keyof typeof SIDES}`,
    StyleRule
  >;

const findTypography = (name: Value) =>
  Object.hasOwn(typographies, name ?? '') ? typographies[name as keyof typeof typographies] : undefined;

export const nativeStyleRules: Record<StyleRuleName, StyleRule> = {
  inset: setLength('top', 'left', 'right', 'bottom'),
  absolute: always({position: 'absolute'}),
  relative: always({position: 'relative'}),
  top: setLength('top'),
  left: setLength('left'),
  right: setLength('right'),
  bottom: setLength('bottom'),
  row: always({flexDirection: 'row'}),
  col: always({flexDirection: 'column'}),
  self: set('alignSelf'),
  flex: set('flex'),
  wrap: always({flexWrap: 'wrap'}),
  nowrap: always({flexWrap: 'nowrap'}),
  center: always({alignItems: 'center', alignContent: 'center', justifyContent: 'center'}),
  align: set('alignItems', 'alignContent'),
  justify: set('justifyContent'),
  bg: setColor('backgroundColor'),
  op: set('opacity'),
  w: setLength('width'),
  h: setLength('height'),

  u: always({textDecorationLine: 'underline'}),
  font: ([size, color]) => ({
    ...findTypography(size),
    fontFamily: 'NunitoSans-Regular',
    color: getColorValue(color),
  }),
  text: set('textAlign'),
  bold: always({fontFamily: 'NunitoSans-Bold'}),
  color: setColor('color'),
  ff: set('fontFamily'),
  fw: ([weight]) => ({fontWeight: weight && String(weight)}),
  fs: ([size]) => ({fontSize: findTypography(size)?.fontSize ?? size}),
  lh: ([size]) => ({lineHeight: findTypography(size)?.lineHeight ?? size}),

  ...forSides('m', (sides) => setLength(...sides.map((side) => `margin${side}`))),
  ...forSides('p', (sides) => setLength(...sides.map((side) => `padding${side}`))),

  r: setCorners('TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'),
  rt: setCorners('TopLeft', 'TopRight'),
  rr: setCorners('TopRight', 'BottomRight'),
  rb: setCorners('BottomLeft', 'BottomRight'),
  rl: setCorners('TopLeft', 'BottomLeft'),
  rtr: setCorners('TopRight'),
  rbr: setCorners('BottomRight'),
  rbl: setCorners('BottomLeft'),
  rtl: setCorners('TopLeft'),

  ...forSides('b', (sides) => ([width, color]) => ({
    ...setAll(
      sides.map((side) => `border${side}Width`),
      width,
    ),
    ...setAll(
      sides.map((side) => `border${side}Color`),
      getColorValue(color),
    ),
    borderStyle: 'solid',
  })),
};

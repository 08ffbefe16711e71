/*
 * Holds the colours and measures of both kinds of button, and the rule that turns a button's state
 * into a hierarchy. The tables are built once at load; `refineButtonStyles` adds to each size a
 * function that works out the padding for a given hierarchy. A component first infers the
 * hierarchy, then uses that name for the colours and for the padding.
 */
import {colors, spacing, type SpacingName, type TypographyName} from '../foundations/tokens';
import {isNameIn} from '../foundations/serverValues';

/** In points, the same on every screen. */
export const BORDER_WIDTH = 2;
/**
 * Padding is worked out by comparing with this exact string, so another spelling of no border
 * would count as a border of `BORDER_WIDTH`.
 */
export const NO_BORDER = '0px solid transparent';

const {neutrals, semantic} = colors;

const drawBorder = (color: string) => `${BORDER_WIDTH}px solid ${color}` as const;

type Padding = number | [vertical: number, horizontal: number];

interface ButtonSize {
  text: TypographyName;
  icon: number;
  loading: number;
  padding: Padding;
}

/**
 * `disabled` is a look like the others: a caller may ask for it by name and still have a button
 * that answers presses.
 */
const hierarchies = {
  primary: {
    border: NO_BORDER,
    iconColor: neutrals.white,
    textColor: neutrals.white,
    buttonColor: neutrals[900],
  },
  secondary: {
    border: drawBorder(neutrals[900]),
    iconColor: neutrals[900],
    textColor: neutrals[900],
    buttonColor: neutrals.white,
  },
  danger: {
    border: drawBorder(semantic.danger[500]),
    iconColor: semantic.danger[500],
    textColor: semantic.danger[500],
    buttonColor: semantic.danger[100],
  },
  disabled: {
    border: NO_BORDER,
    iconColor: neutrals[600],
    textColor: neutrals[600],
    buttonColor: neutrals[400],
  },
} as const;

export type ButtonHierarchy = keyof typeof hierarchies;

const {xs, sm, m, l, xl} = spacing;

/**
 * Runs at load, above the definition of `refineButtonStyles`. That works because function
 * declarations are hoisted; as a `const` arrow it could not be called yet.
 */
export const buttonStyles = refineButtonStyles({
  sizes: {
    lg: {gap: 'sm', text: 'l', icon: l, loading: l, padding: [m, xl]},
    md: {gap: 'sm', text: 'm', icon: l, loading: l, padding: [sm, l]},
    sm: {gap: 'xs', text: 'sm', icon: m, loading: m, padding: [xs, l]},
  } satisfies Record<string, ButtonSize & {gap: SpacingName}>,
  hierarchies,
});

const iconButtonSize: ButtonSize = {text: 'sm', icon: l, loading: l, padding: sm};

export const iconButtonStyles = refineButtonStyles({
  sizes: {lg: iconButtonSize, md: iconButtonSize, sm: iconButtonSize},
  // The caption stands on the page, not in the circle.
  hierarchies: {...hierarchies, primary: {...hierarchies.primary, textColor: neutrals[900]}},
});

/** Lets every size of a table work out its padding for a hierarchy: a border takes its room from it. */
export function refineButtonStyles<
  Size extends {padding: Padding},
  SizeName extends string,
  Hierarchy extends {border: string},
  Name extends string,
>(table: {sizes: Record<SizeName, Size>; hierarchies: Record<Name, Hierarchy>}) {
  const refine = (size: Size) => ({
    ...size,
    // Looks the border up in the table it was given, so the two button tables can differ in their
    // hierarchies.
    computePadding: (hierarchy: Name) => computeButtonPadding(table.hierarchies[hierarchy].border, size.padding),
  });
  // `Object.entries` and `Object.fromEntries` lose the size names from the type, hence the cast
  // below.
  const sizes = Object.entries<Size>(table.sizes).map(([name, size]) => [name, refine(size)]);
  return {...table, sizes: Object.fromEntries(sizes) as Record<SizeName, ReturnType<typeof refine>>};
}

function computeButtonPadding(border: string, padding: Padding) {
  // With a padding of [12, 24], a bordered button gets "10px 22px" and a plain one "12px 24px";
  // adding the border of 2 makes them equal. A padding smaller than the border would turn
  // negative.
  const borderWidth = border === NO_BORDER ? 0 : BORDER_WIDTH;
  const [vertical, horizontal] = typeof padding === 'number' ? [padding, padding] : padding;
  return `${vertical - borderWidth}px ${horizontal - borderWidth}px` as const;
}

interface ButtonState {
  hierarchy?: ButtonHierarchy;
  loading?: boolean;
  disabled?: boolean;
}

/** A button that works keeps its colours, also when it is disabled meanwhile. */
export function inferInternalHierarchy({hierarchy, loading, disabled}: ButtonState): ButtonHierarchy {
  // Loading is tested first in effect: a danger button that is both loading and disabled stays
  // danger.
  if (disabled && !loading) return 'disabled';
  // A name that is not in the table, as untyped data may hold, becomes primary.
  return isNameIn(hierarchies, hierarchy) ? hierarchy : 'primary';
}

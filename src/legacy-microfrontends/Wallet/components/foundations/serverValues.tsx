import {Children, isValidElement, type ComponentType, type ReactNode} from 'react';

// The back end writes views with these components, so any property may be missing or of the wrong kind.

/** The entry of that name, or the fallback's. */
export function pick<Table extends object, Name extends keyof Table>(
  table: Table,
  name: unknown,
  fallback: Name,
): Table[keyof Table] {
  return table[isNameIn(table, name) ? name : fallback];
}

export function isNameIn<Table extends object>(table: Table, name: unknown): name is keyof Table {
  return (typeof name === 'string' || typeof name === 'number') && Object.hasOwn(table, name);
}

/** Calls what is a function and skips anything else. */
export function call<Args extends unknown[], Result>(
  handler: ((...args: Args) => Result) | null | undefined,
  ...args: Args
) {
  return typeof handler === 'function' ? handler(...args) : undefined;
}

export function isComponent(value: unknown): value is ComponentType<never> {
  if (typeof value === 'function') return true;
  return typeof value === 'object' && value !== null && '$$typeof' in value && !isValidElement(value);
}

/** React gives up the whole page over a record among the children, so those are left out, and so is "NaN". */
export function keepDrawable(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return isDrawable(children) ? children : null;
  return children.every(isDrawable) ? children : Children.toArray(children.filter(isDrawable));
}

function isDrawable(node: unknown): boolean {
  if (Array.isArray(node)) return node.every(isDrawable);
  return typeof node !== 'object' ? !Number.isNaN(node) : node === null || isValidElement(node);
}

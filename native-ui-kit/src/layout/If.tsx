import type {ReactNode} from 'react';

/** Draws its content only while the condition holds. */
export function If({condition, children}: {condition: unknown; children?: ReactNode}) {
  return condition ? children : null;
}

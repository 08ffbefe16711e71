/** Text fields are left out, as they would open the keyboard of a phone, but not those that open a list. */
const CONTROLS = 'a[href], button, input[readonly], [tabindex="0"]:not(input, textarea)';
const HEADINGS = 'h1, h2';

/** A control and all it stands in, each followed by its neighbours. */
export type Trail = (Element | null)[];

export const isInView = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

const findFirst = (scope: ParentNode, kind: string) => [...scope.querySelectorAll<HTMLElement>(kind)].find(isInView);

export const findHeading = () => findFirst(document, HEADINGS);

/** The tab in the bar below that shows its page. */
export const findOpenTab = () => findFirst(document, 'a[role="tab"][aria-selected="true"]');

/** Undefined for what belongs to a modal, which looks after its focus itself. */
export function layTrail(target: Element, root: Element): Trail | undefined {
  const control = target.closest(CONTROLS);
  if (!control || !root.contains(control)) return;
  const trail: Trail = [];
  for (let element = control; element !== root; element = element.parentElement!) {
    trail.push(element, element.nextElementSibling, element.previousElementSibling);
  }
  return trail;
}

/** The control at the start of the trail or, once it is gone, the nearest one. */
export function findNearest(trail: Trail) {
  for (const element of trail) {
    if (!element?.isConnected || !isInView(element)) continue;
    if (element.matches(CONTROLS)) return element as HTMLElement;
    const inside = findFirst(element, HEADINGS) ?? findFirst(element, CONTROLS);
    if (inside) return inside;
  }
}

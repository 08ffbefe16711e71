/** Groups that the tab key reaches as a whole, with the parts that the arrow keys move between. */
const PARTS: Record<string, string> = {radiogroup: 'radio', tablist: 'tab', grid: 'button', listbox: 'option'};

const selectRoles = (roles: string[]) => roles.map((role) => `[role=${role}]`).join();
const GROUPS = selectRoles(Object.keys(PARTS));
const PRESSED_BY_SPACE = selectRoles(['checkbox', 'radio', 'switch', 'tab']);
const TAB_STOPS = 'a[href], button, input, select, textarea, [tabindex]';

/** Makes check boxes, radio buttons, tabs, calendars and dialogs answer the keyboard as a browser's own do. */
export function answerKeys() {
  // On the way down, as text fields keep their keys to themselves.
  document.addEventListener('keydown', answerKey, true);
}

function answerKey(event: KeyboardEvent) {
  const {key, target} = event;
  if (!(target instanceof HTMLElement)) return;

  if (key === 'Tab') {
    document.querySelectorAll(GROUPS).forEach(keepOneStop);
    stayInDialog(event, target);
  } else if (key === ' ' && target.matches(PRESSED_BY_SPACE) && !target.matches('input')) {
    event.preventDefault();
    if (!event.repeat) target.click();
  } else if (key.startsWith('Arrow')) {
    const next = findNextPart(key, target) ?? findAcrossField(key, target);
    if (!next) return;
    event.preventDefault();
    next.focus();
    // A choice in a sheet often closes it, so there it takes the space bar.
    if (next.matches('[role=radio]') && !next.closest('[aria-modal=true]')) next.click();
  }
}

const listParts = (group: Element) => [
  ...group.querySelectorAll<HTMLElement>(`[role=${PARTS[group.getAttribute('role') ?? '']}]`),
];
const isEnabled = (part: Element) => part.getAttribute('aria-disabled') !== 'true';

function keepOneStop(group: Element) {
  const parts = listParts(group).filter(isEnabled);
  const stop =
    parts.find((part) => part === document.activeElement) ??
    parts.find((part) => part.matches('[aria-checked=true], [aria-selected=true], [aria-pressed=true]')) ??
    parts.find((part) => part.matches('[aria-current]')) ??
    parts[0];
  for (const part of parts) part.tabIndex = part === stop ? 0 : -1;
}

function stayInDialog(event: KeyboardEvent, target: Element) {
  const dialog = target.closest('[aria-modal=true]');
  if (!dialog) return;
  const stops = [...dialog.querySelectorAll<HTMLElement>(TAB_STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.getClientRects().length > 0,
  );
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  if (stops.some((stop) => target.compareDocumentPosition(stop) & ahead)) return;

  event.preventDefault();
  stops.at(event.shiftKey ? -1 : 0)?.focus();
}

/** From a text field down to its suggestions, and back up from the first one. */
function findAcrossField(key: string, target: HTMLElement) {
  if (key === 'ArrowDown') {
    const list = document.getElementById(target.getAttribute('aria-controls') ?? '');
    return list?.querySelector<HTMLElement>('[role=option]');
  }
  const list = key === 'ArrowUp' && target.closest('[role=listbox]');
  return list && document.querySelector<HTMLElement>(`[aria-controls="${list.id}"]`);
}

function findNextPart(key: string, part: HTMLElement) {
  const group = part.closest(GROUPS);
  const parts = group ? listParts(group) : [];
  if (!parts.includes(part)) return undefined;

  const findLeft = (element?: Element) => element?.getBoundingClientRect().left ?? 0;
  const role = group?.getAttribute('role');
  // A strip that begins at its right end is written the other way round than it is read.
  const isMirrored = role === 'tablist' && findLeft(parts[0]) > findLeft(parts.at(-1));
  if ((key === 'ArrowLeft' || key === 'ArrowUp') !== isMirrored) parts.reverse();
  const place = parts.indexOf(part);
  const ahead = parts.slice(place + 1);

  if (role === 'grid' && (key === 'ArrowUp' || key === 'ArrowDown')) {
    const inColumn = ahead.find((other) => Math.abs(findLeft(other) - findLeft(part)) < 1);
    return inColumn && isEnabled(inColumn) ? inColumn : undefined;
  }
  // Radio buttons go round.
  if (role === 'radiogroup') ahead.push(...parts.slice(0, place));
  return ahead.find(isEnabled);
}

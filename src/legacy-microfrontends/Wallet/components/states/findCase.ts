import {isNameIn} from '../foundations/serverValues';

type Cases<Case> = Partial<Record<string, Partial<Record<string, Case>>>>;

/** What a table says for a screen and a type, which the back end may have named wrongly. */
export function findCase<Case>(cases: Cases<Case>, sourceScreen: unknown, type: unknown): Case | undefined {
  const screenCases = isNameIn(cases, sourceScreen) ? cases[sourceScreen] : undefined;
  return screenCases && isNameIn(screenCases, type) ? screenCases[type] : undefined;
}

/**
 * Names the help screens and types their parameters; HelpParamList is keyed by the values here, so
 * MAIN_ROUTE is found under NEW_HELP.
 */
export const HELP_ROUTES = {
  MAIN_ACTIONS: 'MAIN_ACTIONS',
  MAIN_ROUTE: 'NEW_HELP',
  QUESTIONS_CATEGORY: 'QUESTIONS_CATEGORY',
  QUESTIONS_DETAILS: 'QUESTIONS_DETAILS',
} as const;

export type HelpParamList = {
  MAIN_ACTIONS: undefined;
  NEW_HELP: undefined;
  QUESTIONS_CATEGORY: {idCategory: string; title: string};
  QUESTIONS_DETAILS: {title: string; answer: string[]; list: string[]; video: string};
};

/** The events that several places need to know by the same name, by the service that takes them. */
export const EVENTS = {
  AMPLITUDE: {APP_HELP_CENTER_ARTICLE: 'app_help_center_article'},
  BRAZE: {HELP_CLOSED: 'app_help_closed'},
} as const;

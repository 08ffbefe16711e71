import {Config} from '@/modules/core/config/env';
import {appAnalytics} from '@/platform/appAnalytics';
import {attribution} from '@/platform/attribution';
import {crashLog} from '@/platform/crashLog';
import {engagement} from '@/platform/engagement';
import {productAnalytics} from '@/platform/productAnalytics';

export const EventOperators = {
  AnalyticsEvents: 'AnalyticsEvents',
  SingularEvents: 'SingularEvents',
  AmplitudeEvents: 'AmplitudeEvents',
  BrazeEvents: 'BrazeEvents',
  FullStoryEvents: 'FullStoryEvents',
} as const;
export type EventOperators = keyof typeof EventOperators;

export type EventArguments = Record<string, unknown>;

export interface EventEntry {
  eventName?: string;
  args?: EventArguments;
  /** Asks app analytics for its own sign-up event. */
  predefinedFx?: 'logSignUp';
}

export type TrackerLists = Partial<Record<EventOperators, EventEntry[]>>;

export const NewAnalyticsEvent = (name: string, args?: EventArguments) => appAnalytics.logEvent(name, args);
export const NewSingularEvent = (name: string, args?: EventArguments) => attribution.logEvent(name, args);
export const NewAmplitudeEvent = (name: string, args?: EventArguments) => productAnalytics.logEvent(name, args);
export const NewBrazeEvent = (name: string, args?: EventArguments) => engagement.logEvent(name, args);

function sendAll(entries: EventEntry[] = [], send: (name: string, args?: EventArguments) => void) {
  for (const {eventName, args} of entries) {
    if (eventName) send(eventName, args);
  }
}

/** Hands each tracker its list of events. Never throws. */
export function NewGlobalEvent({AnalyticsEvents = [], SingularEvents, AmplitudeEvents, BrazeEvents}: TrackerLists) {
  try {
    const {SINGULAR_KEY, API_KEY_AMPLITUDE} = Config.getEnv();

    for (const {eventName, args, predefinedFx} of AnalyticsEvents) {
      if (eventName) NewAnalyticsEvent(eventName, args);
      else if (predefinedFx === 'logSignUp') appAnalytics.logSignUp(args as {method: string});
    }
    if (SINGULAR_KEY) sendAll(SingularEvents, NewSingularEvent);
    if (API_KEY_AMPLITUDE) sendAll(AmplitudeEvents, NewAmplitudeEvent);
    sendAll(BrazeEvents, NewBrazeEvent);
  } catch (error) {
    crashLog.recordError(error);
  }
}

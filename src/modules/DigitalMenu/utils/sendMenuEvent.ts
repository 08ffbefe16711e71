import {NewGlobalEvent, type EventArguments} from '@/modules/core/analytics/NewGlobalEvent';

export const sendMenuEvent = (eventName: string, args?: EventArguments) =>
  NewGlobalEvent({AmplitudeEvents: [{eventName, args}]});

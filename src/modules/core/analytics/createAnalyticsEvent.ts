import {EventBuilder} from './EventBuilder';
import type {EventArguments} from './NewGlobalEvent';

/** Sends one event to product analytics, customer engagement and attribution. */
export const createAnalyticsEvent = ({eventName, params = {}}: {eventName: string; params?: EventArguments}) =>
  new EventBuilder()
    .name(eventName)
    .params(params)
    .operator('AmplitudeEvents')
    .operator('BrazeEvents')
    .operator('SingularEvents')
    .addOperator()
    .build();

export const receiptDownloadedEvent = () => createAnalyticsEvent({eventName: 'app_receipt_downloaded'});

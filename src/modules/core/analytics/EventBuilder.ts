import {eventSelectionWithOrigin} from './eventSelectionWithOrigin';
import {NewGlobalEvent, type EventArguments, type EventOperators, type TrackerLists} from './NewGlobalEvent';

/** `new EventBuilder().name('app_sale').params({paid: true}).operator('BrazeEvents').addOperator().build()` */
export class EventBuilder {
  args: EventArguments = {};
  eventName: string | undefined = '';
  events: TrackerLists = {};
  eventsAdd: EventOperators[] = [];

  params(args: EventArguments) {
    this.args = args;
    return this;
  }

  /** With an origin (true for the shop) the name is an action key such as "deleteProduct". */
  name(name: string, origin: boolean | null = null) {
    this.eventName = origin === null ? name : eventSelectionWithOrigin(origin, name);
    return this;
  }

  /** Adds the event described so far to the lists of the trackers named for it. */
  addOperator() {
    for (const tracker of this.eventsAdd) {
      this.events[tracker]?.push({eventName: this.eventName, args: this.args});
    }
    this.args = {};
    this.eventName = '';
    this.eventsAdd = [];
    return this;
  }

  /** Names a tracker for the event; its list starts afresh. */
  operator(tracker: EventOperators) {
    this.eventsAdd.push(tracker);
    this.events[tracker] = [];
    return this;
  }

  build() {
    NewGlobalEvent({...this.events});
    this.events = {};
    return this;
  }

  clean() {
    this.args = {};
    this.eventName = '';
    this.events = {};
    this.eventsAdd = [];
    return this;
  }
}

import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {EventNames} from '@/modules/core/tables/eventNames';

/** Reports which option of the profile was chosen, by its name on the screen. */
export const pressOptionEvent = (label: string) =>
  NewGlobalEvent({
    AmplitudeEvents: [{eventName: EventNames.AppProfileSelected, args: {selected_boton: label}}],
  });

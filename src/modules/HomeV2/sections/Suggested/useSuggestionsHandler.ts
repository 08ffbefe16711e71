import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useOpenTarget} from '@/modules/HomeV2/sections/useOpenTarget';
import {SuggestedActions} from './SuggestedActions';

export interface Suggestion {
  key?: string;
  /** What else the page of a suggestion needs, as its address. */
  url?: string;
}

export function useSuggestionsHandler(suggestion: Suggestion) {
  const open = useOpenTarget(SuggestedActions);

  const onPressCard = () => {
    createAnalyticsEvent({
      eventName: EventNames.homeSuggestedActionSelected,
      params: {feature: suggestion.key},
    });
    open(suggestion.key, {suggestedItem: suggestion});
  };

  return {onPressCard};
}

import {useNavigation} from '@react-navigation/native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useMacrocategory} from '@/modules/Onboarding/hooks/useMacrocategory';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {CUSTOM_MILESTONE, Macrocategory, MILESTONES_MAP} from './milestones';

/** The goals that suit the business, and those that its owner has chosen. */
export function useMilestones() {
  const {navigate} = useNavigation();
  const {data, setOnboardingData, changeOnboardingStatus} = useOnboardingStore();
  const {chosenMacrocategories} = useMacrocategory();
  const {milestones: stored, customMilestoneText = ''} = data.milestone_selection;

  const kind = chosenMacrocategories.includes(Macrocategory.RESTAURANT) ? 'restaurant' : 'others';
  const milestones = MILESTONES_MAP.filter(({macrocategories}) => macrocategories.includes(kind));
  const ids = [CUSTOM_MILESTONE, ...milestones.map(({id}) => id)];

  const goOn = (chosen: number[], customText?: string) => {
    setOnboardingData('milestone_selection', {milestones: chosen, customMilestoneText: customText});
    changeOnboardingStatus('activate_notifications');
    navigate('ActivateNotifications');
  };

  return {
    milestones,
    // The kind of business may have changed since.
    chosenMilestones: stored.filter((id) => ids.includes(id)),
    chosenCustomText: customMilestoneText,

    saveMilestones(chosen: number[], customText?: string) {
      createAnalyticsEvent({
        eventName: EventNames.appOnboardingMilestonesCompleted,
        params: {milestones: JSON.stringify(chosen), ...(customText && {custom_milestone: customText})},
      });
      goOn(chosen, customText);
    },

    handleSkipMilestones() {
      createAnalyticsEvent({eventName: EventNames.appOnboardingMilestonesOmitted});
      goOn([]);
    },
  };
}

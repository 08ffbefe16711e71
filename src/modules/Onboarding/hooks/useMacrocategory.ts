/*
 * Joins the translated list of macrocategories with the answer kept in the onboarding store.
 * Saving reports the choice to analytics, stores it, moves the status on and opens the next
 * screen.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useOnboardingStore} from './useOnboardingStore';

/** What a business can sell, and what the user's sells. */
export function useMacrocategory() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.choiceMacrocategory'});
  const {navigate} = useNavigation();
  const {data, setOnboardingData, changeOnboardingStatus} = useOnboardingStore();

  return {
    macrocategories: t('macrocategories', {returnObjects: true}),
    chosenMacrocategories: data.macrocategory.macrocategories,

    saveMacrocategories(macrocategories: number[]) {
      createAnalyticsEvent({
        eventName: EventNames.appOnboardingStoreMacrocategoryCompleted,
        params: {categories: JSON.stringify(macrocategories)},
      });
      setOnboardingData('macrocategory', {macrocategories});
      // The status names the step still to be answered, not the one just completed, so it agrees
      // with the screen opened below.
      changeOnboardingStatus('store_type_selection');
      navigate('StoreTypeSelection');
    },
  };
}

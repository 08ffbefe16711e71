/*
 * Prepares the summary step: it picks the benefits to show and runs the creation of the first
 * store. A press first passes the check for suspended users, then creates the store from the
 * collected answers, opens it and finally clears those answers. The creation itself comes from a
 * context, so it outlives this screen.
 */
import {useContext} from 'react';
import {useTranslation} from 'react-i18next';
import {StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {useOpenFirstStore} from '@/modules/Onboarding/hooks/useOpenFirstStore';
import {MacrocategoryId} from '@/modules/Onboarding/types';
import {useUserStatus} from '@/modules/Profile/hooks/useUserStatus';
import {GuidedStoreCreation} from './GuidedStoreCreation';

const {SERVICES, FOOD} = MacrocategoryId;

/**
 * One macrocategory may have a list of its own; several share the general one. [SERVICES] gives
 * 'servicesBenefits', while [SERVICES, FOOD] and [] both give 'benefits'.
 */
function chooseBenefits(macrocategories: number[]) {
  if (macrocategories.length > 1) return 'benefits';
  if (macrocategories.includes(SERVICES)) return 'servicesBenefits';
  return macrocategories.includes(FOOD) ? 'foodBenefits' : 'benefits';
}

/** Creates the first store from what the earlier steps have collected, and opens it. */
export function useSummary() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.summary'});
  const {data, resetOnboarding} = useOnboardingStore();
  // Needs a provider above it: the default context is an empty object without a `createStore`.
  const {createStore} = useContext(GuidedStoreCreation);
  const openFirstStore = useOpenFirstStore();
  const {setNewOnboardingUser} = useFeatureOnboarding();
  const {handleWithoutSuspended, isBusy} = useUserStatus();

  const {store_data, macrocategory, store_type_selection, milestone_selection} = data;
  const {userName, storeName} = store_data.store;

  const openStore = async () => {
    // The app may be closed before the answer comes, and then opens with the store.
    setNewOnboardingUser(true);
    // A missing store type counts as "other", so the creation always gets a key. The name loses
    // its outer spaces only here; the stored answer stays as typed.
    const store = await createStore({
      name: storeName.trim(),
      storeTypeKey: store_type_selection.storeTypeKey ?? StoreTypeKey.other,
      countryId: store_data.countryId,
      macrocategoryIds: macrocategory.macrocategories,
      storeMilestoneIds: milestone_selection.milestones,
    });
    // Without a store the answers stay in place, so the user can correct them or try again.
    if (!store) return;

    createAnalyticsEvent({eventName: EventNames.appOnboardingDataCompleted});
    // Awaited before the reset, so the answers are still there if opening the store fails.
    await openFirstStore({storeId: store.id, userName});
    resetOnboarding();
  };

  // `returnObjects` makes the translation return the list of benefits and not a string.
  return {
    benefitsList: t(chooseBenefits(macrocategory.macrocategories), {returnObjects: true}),
    // openStore is handed over uncalled, so handleWithoutSuspended decides whether it runs.
    createStore: () => handleWithoutSuspended(openStore),
    isSaving: isBusy,
  };
}

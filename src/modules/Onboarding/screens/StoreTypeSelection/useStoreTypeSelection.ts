/*
 * Brings the search, the owner's own words and the answer stored by an earlier visit together into
 * one selected store type. A choice made in this visit outranks the stored one. Continue reports
 * the selection, writes it to the onboarding store and moves on to the next step.
 */
import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {useOtherStoreType} from './useOtherStoreType';
import {useStoreTypeSearch} from './useStoreTypeSearch';

/** The kind of store: one that was found, or one in the user's own words. */
export function useStoreTypeSelection() {
  const {navigate} = useNavigation();
  const {user} = useSession();
  const {data, setOnboardingData, changeOnboardingStatus} = useOnboardingStore();
  const search = useStoreTypeSearch();
  const {storeTypes, isLoading} = search;
  /** What was chosen in this visit; null once that was taken back. */
  const [choice, setChoice] = useState<string | null>();
  const {isValid, setCustomStoreType, trackStoreTypeAnalytics, ...ownWords} = useOtherStoreType({
    onStoreTypeChange: setChoice,
  });
  // A ref is enough, as nothing on screen depends on it.
  const hasSearched = useRef(false);

  const findStoreType = (key?: string | null) => storeTypes.find(({typeKey}) => typeKey === key);
  // Looked up in the current results, so a stored "pharmacy" selects nothing while only
  // "restaurant" is listed.
  const earlierChoice = findStoreType(data.store_type_selection.storeTypeKey)?.typeKey;
  // Only undefined falls back to the stored answer. With `??` a null would do so too, and a choice
  // just taken back would return.
  const selectedStoreTypeKey = choice === undefined ? earlierChoice : choice;

  const isOther = selectedStoreTypeKey === StoreTypeKey.other;

  const trackSearch = () => {
    if (hasSearched.current) return;
    hasSearched.current = true;
    createAnalyticsEvent({
      eventName: EventNames.appOnboardingStoreMacrocategorySearched,
      params: {user_id: user.id},
    });
  };

  const handleSearchQueryChange = (text: string) => {
    search.setSearchQuery(text);
    // The chosen card may not be among the next results. An untouched choice stays undefined, so
    // the stored answer is still selected whenever the results contain it.
    if (choice !== undefined) setChoice(null);
    setCustomStoreType('');
  };

  const handleStoreTypeSelection = (typeKey: string) => {
    // Compared with what is shown as selected, so one press also takes back an answer from an
    // earlier visit.
    const isTakenBack = typeKey === selectedStoreTypeKey;
    setChoice(isTakenBack ? null : typeKey);
    // Choosing "other" or taking it back keeps the typed words; choosing a found type empties
    // them.
    if (!isTakenBack && typeKey !== StoreTypeKey.other) setCustomStoreType('');
    Keyboard.dismiss();
  };

  const handleOnContinue = () => {
    if (!selectedStoreTypeKey) return;
    // Undefined when the results don't contain the selected key, as with own words after an empty
    // search. The event then leaves the name out.
    const storeTypeName = findStoreType(selectedStoreTypeKey)?.description;
    if (isOther) trackStoreTypeAnalytics();
    createAnalyticsEvent({
      eventName: EventNames.appOnboardingStoreTypeSelectionCompleted,
      params: {store_type: selectedStoreTypeKey, ...(storeTypeName && {store_type_name: storeTypeName})},
    });
    // Stored before the navigation, so the answer is there when the next screen opens. The owner's
    // own words go into the analytics event, while the stored answer holds the key "other".
    setOnboardingData('store_type_selection', {storeTypeKey: selectedStoreTypeKey, storeTypeName});
    changeOnboardingStatus('social_proof');
    navigate('SocialProof');
  };

  return {
    ...search,
    selectedStoreTypeKey,
    ...ownWords,
    trackSearch,
    handleSearchQueryChange,
    handleStoreTypeSelection,
    handleOnContinue,
    isContinueDisabled: !selectedStoreTypeKey || isLoading || (isOther && !isValid),
  };
}

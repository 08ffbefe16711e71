/*
 * Holds the text an owner types when no store type fits, and validates it on each render. As soon
 * as a new text is valid, it reports "other" as the choice to its caller, which owns the
 * selection.
 */
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {validateStoreTypeInput} from '@/modules/Onboarding/utils/nameValidation';

/** A kind of store in the user's own words, which is chosen as soon as they will do. */
export function useOtherStoreType({onStoreTypeChange}: {onStoreTypeChange: (typeKey: string) => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding'});
  const [customStoreType, setCustomStoreType] = useState('');
  // An empty text shows no message, yet it isn't valid either, so `isValid` tests for it
  // separately.
  const findProblem = (text: string) => (text ? validateStoreTypeInput(text, t) : undefined);
  const validationMessage = findProblem(customStoreType);

  return {
    customStoreType,
    validationMessage,
    isValid: customStoreType !== '' && validationMessage === undefined,
    setCustomStoreType,
    // Checks `text` and not the state, which still holds the previous words until the next render.
    // Words that turn invalid don't take "other" back; `isValid` becomes false instead and blocks
    // Continue.
    handleOtherStoreTypeChange(text: string) {
      setCustomStoreType(text);
      if (text && !findProblem(text)) onStoreTypeChange(StoreTypeKey.other);
    },
    trackStoreTypeAnalytics: () =>
      createAnalyticsEvent({
        eventName: EventNames.appStoreCategoryChanged,
        params: {store_type: customStoreType.trim()},
      }),
  };
}

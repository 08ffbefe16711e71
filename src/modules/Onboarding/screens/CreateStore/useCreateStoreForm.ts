import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {useOpenFirstStore} from '@/modules/Onboarding/hooks/useOpenFirstStore';
import {useCreateInitialStore} from '@/modules/Onboarding/screens/CreateStore/useCreateInitialStore';
import {validationSchema, validationSchemaV2} from '@/modules/Onboarding/screens/CreateStore/validationSchema';
import type {FirstStore} from '@/modules/Onboarding/types';
import {useUserStatus} from '@/modules/Profile/hooks/useUserStatus';

type Field = keyof FirstStore;

/** The user's name and the first store. It is created at once, or at the end of the guided set-up. */
export function useCreateStoreForm() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding'});
  const navigation = useNavigation();
  const {user} = useSession();
  const {nameUserApple} = useGlobalContext();
  const {isNewOnboardingEnabled} = useNewOnboarding();
  const {data, setOnboardingData, changeOnboardingStatus} = useOnboardingStore();
  const {createStore} = useCreateInitialStore();
  const openFirstStore = useOpenFirstStore();

  const [values, setValues] = useState<FirstStore>(() => {
    const {userName, storeName} = data.store_data.store;
    return {userName: userName || nameUserApple || (user.first_name ?? ''), storeName, storeType: ''};
  });
  const [storeTypeId, setStoreTypeId] = useState<number>();
  const [touched, setTouched] = useState<Partial<Record<Field, boolean>>>({});
  const {handleWithoutSuspended, isBusy} = useUserStatus();

  const errors = isNewOnboardingEnabled ? validationSchemaV2(values, t) : validationSchema(values, t);
  const isValid = Object.values(errors).every((error) => !error);

  const openStore = async () => {
    const store = await createStore({storeTypeId, name: values.storeName.trim(), countryId: user.country_id});
    // What went wrong has been said; the form can be sent again.
    if (store) await openFirstStore({storeId: store.id, userName: values.userName});
  };

  const continueGuidedSetup = () => {
    const {userName: user_name, storeName: store_name} = values;
    setOnboardingData('store_data', {store: values, countryId: user.country_id});
    createAnalyticsEvent({eventName: EventNames.appOnboardingUserDataCompleted, params: {user_name, store_name}});
    changeOnboardingStatus('macrocategory');
    navigation.navigate('ChoiceMacrocategory');
  };

  const handleSubmitForm = async () => {
    if (!isValid) return;
    if (isNewOnboardingEnabled) continueGuidedSetup();
    else await handleWithoutSuspended(openStore);
  };

  return {
    values,
    errors,
    touched,
    isValid,
    isSubmitting: isBusy,
    setStoreTypeId,
    setFieldValue: (field: Field, value: string) => setValues((current) => ({...current, [field]: value})),
    setTouched: (field: Field) => setTouched((current) => ({...current, [field]: true})),
    handleSubmitForm,
  };
}

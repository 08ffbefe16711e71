/*
 * Renders the form for the owner's name and the store's name, plus the store's type when the
 * guided set-up is off. Values, errors and submission live in useCreateStoreForm; the component
 * passes changes to it and reports completed fields to analytics. Its only state of its own is
 * whether the drawer with the types is open.
 */
import {InputV2, PrimaryButton, resPx} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {useNewOnboarding} from '@/modules/Onboarding/hooks/useNewOnboarding';
import {useCreateStoreForm} from '@/modules/Onboarding/screens/CreateStore/useCreateStoreForm';
import {StoreTypesDrawer} from '@/modules/Stores/components/StoreTypes/StoreTypesDrawer';
import {
  eventCompleteName,
  eventCompleteStoreName,
  eventCompleteStoreType,
} from '@/modules/Onboarding/utils/onboardingEvents';

/** Asks a new user who they are and what they sell. */
export function CreateStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.createStore'});
  // Without a connection both the fields and the button are disabled, so nothing can be typed or
  // sent.
  const {isConnected} = useInternetConnection();
  // When on, the type's field and drawer are left out, since the guided set-up has a step of its
  // own for the type.
  const {isNewOnboardingEnabled} = useNewOnboarding();
  // Messages wait until their field is touched, but isValid acts on the button regardless. The
  // button can therefore be disabled while no error is visible.
  const {values, errors, touched, isValid, isSubmitting, setStoreTypeId, setFieldValue, setTouched, handleSubmitForm} =
    useCreateStoreForm();
  const [isChoosingType, setIsChoosingType] = useState(false);

  const chooseStoreType = () => {
    // This field has no blur, so opening the drawer counts as touching it. Closing the drawer
    // without a choice then lets the error show.
    setTouched('storeType');
    setIsChoosingType(true);
  };

  return (
    <Layout
      currentStep={3}
      title={t('title')}
      description={t('subtitle')}
      Footer={
        <PrimaryButton
          text={t('continue')}
          state={isSubmitting ? 'LOADING' : 'DEFAULT'}
          disabled={!isValid || !isConnected}
          testID="continue-button"
          onPress={handleSubmitForm}
        />
      }
    >
      <View style={styles.fields}>
        <InputV2
          label={t('name')}
          required
          clearTextOnFocus={false}
          autoCapitalize="words"
          autoComplete="given-name"
          value={values.userName}
          error={touched.userName ? errors.userName : undefined}
          disabled={!isConnected}
          testID="name-input"
          onChangeText={(text) => setFieldValue('userName', text)}
          onBlur={() => {
            // Leaving the field is enough, even with nothing typed, so a required name that was
            // skipped gets its message.
            setTouched('userName');
            eventCompleteName();
          }}
        />
        <InputV2
          label={t('storeName')}
          required
          clearTextOnFocus={false}
          autoCapitalize="words"
          value={values.storeName}
          error={touched.storeName ? errors.storeName : undefined}
          disabled={!isConnected}
          testID="storeName-input"
          onChangeText={(text) => setFieldValue('storeName', text)}
          onBlur={() => {
            setTouched('storeName');
            eventCompleteStoreName();
          }}
        />
        {!isNewOnboardingEnabled && (
          <>
            <TouchableInput
              isRequired
              label={t('storeType')}
              placeholder={t('placeholderStoreType')}
              value={values.storeType}
              icon={<AppIcon name="chevronDown" size={resPx(15)} />}
              error={touched.storeType ? errors.storeType : undefined}
              disabled={!isConnected}
              testID="storeType-input-button"
              onPress={chooseStoreType}
            />
            <StoreTypesDrawer
              isOpenModal={isChoosingType}
              setOpenModal={setIsChoosingType}
              onChange={({id, name}) => {
                // The id and the name belong together and must both be set: the field displays the
                // name, while the request for the new store carries the id. Choosing 'Panadería'
                // with id 13 shows the name and sends storeTypeId 13.
                setStoreTypeId(id);
                setFieldValue('storeType', name);
                eventCompleteStoreType(name);
              }}
            />
          </>
        )}
      </View>
    </Layout>
  );
}

/**
 * No theme value is used, so the styles are built once, when the module loads.
 */
const styles = StyleSheet.create({fields: {gap: resPx(16), marginTop: resPx(24)}});

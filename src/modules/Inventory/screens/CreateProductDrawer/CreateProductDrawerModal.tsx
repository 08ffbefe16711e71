import {PrimaryButton} from 'native-ui-kit';
import {Drawer, DrawerHeaderVariant} from 'native-ui-kit/v3';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {KeyboardAwareScrollViewLegacy} from '@/modules/core/design/keyboard/KeyboardAwareScrollViewLegacy';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useHandleProductSubmit} from '@/modules/Inventory/hooks/useHandleProductSubmit';
import {useProductForm} from '@/modules/Inventory/hooks/useProductForm';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useFeatureOnboardingTaskHandler} from '@/modules/Onboarding/hooks/useFeatureOnboardingTaskHandler';
import {TaskType} from '@/modules/Onboarding/types';
import {ProductFormDrawer} from './ProductFormDrawer';

/** A new owner's first product, with no more than it needs. */
export function CreateProductDrawerModal({navigation}: ScreenProps<'CreateProductDrawer'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {isConnected} = useInternetConnection();
  const {setAdvancedProductCreation} = useFeatureOnboarding();
  const {handleTaskCompletion} = useFeatureOnboardingTaskHandler();
  const goHome = () => navigation.navigate('Home');

  const form = useProductForm();
  const {isValid} = form.formState;
  const {submitProduct, isSaving} = useHandleProductSubmit({
    form,
    onSuccessNavigation: () => handleTaskCompletion({taskType: TaskType.CREATE_PRODUCT, onClose: goHome}),
  });

  useEffect(() => {
    useNewVariantStore.getState().reset();
    createAnalyticsEvent({eventName: EventNames.suggestedTaskProductCreation});
  }, []);

  const openFullPage = () => {
    const {name, price, stock} = form.getValues();
    programmaticNavigation.run(goHome);
    setAdvancedProductCreation(true);
    createAnalyticsEvent({eventName: EventNames.suggestedTaskAdvancedProductCreation});
    navigation.navigate('CreateProductPage', {typed: {name, price, stock}});
  };

  return (
    <KeyboardAwareScrollViewLegacy>
      {/* Not `goHome`, which would leave without asking what becomes of the typed values. */}
      <Drawer onClose={navigation.goBack}>
        <Drawer.Header
          variant={DrawerHeaderVariant.Text}
          title={t('createProduct.title')}
          subtitle={t('createProductDrawer.subtitle')}
        />
        <Drawer.Body>
          <ProductFormDrawer control={form.control} hasUnsavedChanges={form.hasChanges} isSaving={isSaving} />
        </Drawer.Body>
        <Drawer.Actions>
          <PrimaryButton
            text={t('createProduct.createForm.save')}
            state={isSaving ? 'LOADING' : 'DEFAULT'}
            disabled={!isValid || !isConnected}
            testID="save-product-drawer-button"
            onPress={submitProduct}
          />
          <PrimaryButton
            text={t('createProductDrawer.advancedOptionsButton')}
            colorScheme="SECONDARY"
            disabled={isSaving}
            testID="advanced-options-button"
            onPress={openFullPage}
          />
        </Drawer.Actions>
      </Drawer>
    </KeyboardAwareScrollViewLegacy>
  );
}

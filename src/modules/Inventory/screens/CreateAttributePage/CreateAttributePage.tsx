import {PrimaryButton} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {Layout} from '@/modules/core/design/Layout';
import {Confirm} from '@/modules/core/design/sheets/Confirm';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {EventNames} from '@/modules/core/tables/eventNames';
import {isSameText} from '@/modules/core/utils/isSameText';
import {AttributeOptions} from '@/modules/Inventory/components/AttributeForm/AttributeOptions';
import {AutocompleteAttributeNameInput} from '@/modules/Inventory/components/AttributeForm/AutocompleteAttributeNameInput';
import {
  attributeToFormValues,
  EMPTY_ATTRIBUTE,
  useAttributeForm,
} from '@/modules/Inventory/components/AttributeForm/useAttributeForm';
import {VariantEditWarning} from '@/modules/Inventory/components/AttributeForm/VariantEditWarning';
import {CreateProductTabs} from '@/modules/Inventory/components/ProductTabs';
import {useSaveAttribute} from '@/modules/Inventory/hooks/useSaveAttribute';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {StoreAttribute} from '@/modules/Inventory/types';
import {returnToPrevious} from '@/modules/Inventory/utils/returnToPrevious';

/** Adds to a product what it comes in, such as sizes: new to the store, or chosen from what other products have. */
export function CreateAttributePage({navigation}: ScreenProps<'CreateAttribute'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {savedAttributes} = useNewVariantStore();
  const form = useAttributeForm({existingVariantNames: savedAttributes.map(({name}) => name)});
  const [chosen, setChosen] = useState<StoreAttribute>();
  const [isWarned, setIsWarned] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const {saveAttribute, isSaving} = useSaveAttribute({
    successToast: t('createVariant.createVariantSuccess'),
    failureToast: () => t('createVariant.createVariantError'),
    onSuccess: () => returnToPrevious(navigation, {activeTab: CreateProductTabs.addVariants}),
  });
  useLeaveGuard({hasUnsavedChanges: form.formState.isDirty, isSaving});

  const choose = (attribute?: StoreAttribute) => {
    // Options that the user has typed stay when only their name is typed anew.
    if (!attribute && !chosen) return;
    const {name, options} = attribute ? attributeToFormValues(attribute) : EMPTY_ATTRIBUTE;
    form.setValue('name', name, {shouldValidate: Boolean(attribute), shouldDirty: true});
    form.setValue('options', options, {shouldValidate: Boolean(attribute), shouldDirty: true});
    setChosen(attribute);
    setIsWarned(Boolean(attribute));
  };

  const save = form.handleSubmit(async (after) => {
    // Under another name it is another one, which has none of these options yet.
    const isStored = chosen && isSameText(chosen.name, after.name);
    await saveAttribute({before: isStored ? attributeToFormValues(chosen) : EMPTY_ATTRIBUTE, after});
  });
  const press = () => {
    if (savedAttributes.length > 0) return setIsAsking(true);
    createAnalyticsEvent({eventName: EventNames.appAddVariantFinished});
    return save();
  };
  const confirm = () => {
    // A toast about a failure would lie beneath the sheet.
    setIsAsking(false);
    return save();
  };

  return (
    <Layout
      footer={
        <PrimaryButton
          text={t('variantForm.save')}
          disabled={!form.formState.isValid}
          state={isSaving ? 'LOADING' : 'DEFAULT'}
          testID="save-variant-button"
          onPress={press}
        />
      }
    >
      <AutocompleteAttributeNameInput control={form.control} onSelect={choose} />
      {isWarned && <VariantEditWarning textSize="xs" onClose={() => setIsWarned(false)} />}
      <AttributeOptions control={form.control} />
      {isAsking && (
        <ModalBottomSheet allowBackdrop isVisible onClose={() => setIsAsking(false)}>
          <Confirm
            image="core.alert"
            title={t('confirmCreateVariant.title')}
            subtitle={t('confirmCreateVariant.subtitle')}
            ctaConfirmLabel={t('confirmCreateVariant.ctaCreateLabel')}
            ctaCancelLabel={t('confirmCreateVariant.ctaCancelLabel')}
            onConfirm={confirm}
            onCancel={() => setIsAsking(false)}
          />
        </ModalBottomSheet>
      )}
    </Layout>
  );
}

import {useTranslation} from 'react-i18next';
import {isRefusedFor} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import type {AttributeFormValues} from '@/modules/Inventory/components/AttributeForm/useAttributeForm';
import {apiVariantsRepository, type AttributeToSave} from '@/modules/Inventory/repositories/apiVariantsRepository';
import {saveStoreAttribute} from '@/modules/Inventory/repositories/saveStoreAttribute';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';

const ATTRIBUTE_ERRORS = {OPTION_EXISTS: 'OPTION_EXISTS'} as const;

interface SaveAttributeOptions {
  /** Absent for one that is new to the product; the store may have it already. */
  attributeId?: string;
  successToast: string;
  failureToast: (error: unknown) => string | undefined;
  onSuccess: () => void;
  onFailure?: (error: unknown) => void;
}

/** Saves what products of the store can differ in, and takes it into the product that is being made. */
export function useSaveAttribute({attributeId, failureToast, ...reactions}: SaveAttributeOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variantForm'});
  const {store} = useSession();
  const {flowId, setSavedAttribute} = useNewVariantStore.getState();

  const {write, isWriting, hasFailed} = useWrite({
    async run({before, after}: Edited<AttributeFormValues>, {change}) {
      const toBody = ({name, options}: AttributeFormValues): AttributeToSave => ({
        id: attributeId,
        name,
        options: options.map(({id, optionValue}) => ({id, value: optionValue})),
      });
      const describe = ({name, options = []}: Partial<AttributeToSave>) => [name, ...options.map(({value}) => value)];
      const saved = await change(
        'attribute',
        {before: toBody(before), after: toBody(after), describe},
        (attribute, key) => saveStoreAttribute(apiVariantsRepository)({attribute, storeId: store.id}, key),
      );
      // The product may have been left meanwhile.
      if (saved && useNewVariantStore.getState().flowId === flowId) setSavedAttribute(saved);
    },
    refreshes: 'changeAttributes',
    failureToast: (error) =>
      isRefusedFor(ATTRIBUTE_ERRORS.OPTION_EXISTS, error) ? t('optionExists') : failureToast(error),
    ...reactions,
  });

  return {saveAttribute: write, isSaving: isWriting, hasFailed};
}

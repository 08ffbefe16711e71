/*
 * Builds the state of the category form: its checks, its starting values and the comparison with
 * what is stored. Names handed to a save are remembered in a set that the validation reads, so a
 * second attempt isn't stopped by the result of the first. After a successful save the caller can
 * make the saved values the new starting point with `takeOver`, or report a name as taken with
 * `showNameTaken`.
 */
import {zodResolver} from '@hookform/resolvers/zod';
import {useState} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import {isChanged} from '@/modules/core/forms/isChanged';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import type {ProductCategory} from '@/modules/Inventory/types';
import {useVerifyCategoryExists} from './useVerifyCategoryExists';

interface CategoryFormOptions {
  /** What is being edited; absent for a new category. */
  category?: ProductCategory;
}

function useValidationSchema({category, ownNames}: CategoryFormOptions & {ownNames: Set<string>}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm.errors'});
  // Without its own id, a category being edited would count as a duplicate of itself.
  const {verifyCategoryExists} = useVerifyCategoryExists(category?.id);

  // The order matters: the name is trimmed first, so '  ' becomes '' and fails as required, and
  // `abort` then keeps the search for duplicates from running on it.
  const validationSchema = z.object({
    name: z
      .string()
      .trim()
      .min(1, {error: t('required'), abort: true})
      .refine((name) => ownNames.has(name) || !verifyCategoryExists(name), t('categoryExists')),
    isVisible: z.boolean(),
  });
  return {validationSchema};
}

export type CategoryFormValues = z.infer<ReturnType<typeof useValidationSchema>['validationSchema']>;

/** The form of a new category and of one that is being changed. */
export function useCategoryForm({category}: CategoryFormOptions = {}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm.errors'});
  // The form may have stored the category itself, with the answer lost.
  const [ownNames] = useState(() => new Set<string>());
  const {validationSchema} = useValidationSchema({category, ownNames});
  // A new category starts with an empty name and visible. The same defaults fill what a stored one
  // lacks.
  const values: CategoryFormValues = {name: category?.name ?? '', isVisible: category?.isVisible ?? true};
  const form = useForm<CategoryFormValues>({
    mode: 'onChange',
    resolver: zodResolver(validationSchema),
    defaultValues: values,
  });
  const {control, formState} = form;
  // For a new category `record` is undefined, as there is nothing stored to follow.
  const seen = useFollowRecord({form, record: category && values});
  const isDirty = isChanged(useWatch({control}), seen);

  const handleSubmit = (save: (values: CategoryFormValues) => Promise<unknown>) =>
    form.handleSubmit(async (values) => {
      // Added before the save, not after it, because a save that fails may still have reached the
      // store. The name is already trimmed here, as it is in the check, so the set finds it by
      // exact comparison.
      ownNames.add(values.name);
      await save(values);
    });

  /** The form stays open, and what is saved is no change any more. */
  const takeOver = ({name, isVisible}: CategoryFormValues) => form.reset({name, isVisible}, {keepValues: true});
  const showNameTaken = () => form.setError('name', {message: t('categoryExists')}, {shouldFocus: true});

  return {control, handleSubmit, isValid: formState.isValid, isDirty, seen, takeOver, showNameTaken};
}

export type CategoryFormState = ReturnType<typeof useCategoryForm>;

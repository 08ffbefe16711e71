import {useNavigation} from '@react-navigation/native';
import {resPx} from 'native-ui-kit';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {useController} from '@/modules/core/forms/useController';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import type {ProductCategory} from '@/modules/Inventory/types';
import {CategorySelectorModal} from './CategorySelectorModal';

type FormCategory = Pick<ProductCategory, 'id' | 'name'>;

/** Picks the category of a product, or has a new one created for it. */
export function CategorySelector({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {navigate} = useNavigation();
  const {categories, refetch} = useGetCategories();
  const {field} = useController({control, name: 'category'});
  const {value: category, onChange} = field;
  const [isOpen, setIsOpen] = useState(false);
  const isCreating = useRef(false);

  const choose = (chosen?: FormCategory) => {
    onChange(chosen && {id: chosen.id, name: chosen.name});
    setIsOpen(false);
  };

  const open = () => {
    setIsOpen(true);
    // Somebody else may have deleted one meanwhile.
    void refetch();
  };

  const createCategory = () => {
    useInventoryStore.getState().setLastCategoryCreated();
    isCreating.current = true;
    setIsOpen(false);
    navigate('CreateCategoryPage', {isCreatingProduct: true});
  };

  const takeCreated = useEffectEvent((created?: FormCategory) => {
    if (!isCreating.current || !created) return;
    isCreating.current = false;
    if (!category) choose(created);
  });
  useEffect(() => useInventoryStore.subscribe(({lastCategoryCreated}) => takeCreated(lastCategoryCreated)), []);

  return (
    <>
      <TouchableInput
        label={t('category')}
        placeholder={t('categoryPlaceholder')}
        value={category?.name}
        icon={<AppIcon name="chevronDown" size={resPx(15)} />}
        testID="product-category-input"
        onPress={open}
      />
      <CategorySelectorModal
        isVisible={isOpen}
        categories={categories}
        activeCategoryId={category?.id}
        onSelect={choose}
        onCreateCategory={createCategory}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

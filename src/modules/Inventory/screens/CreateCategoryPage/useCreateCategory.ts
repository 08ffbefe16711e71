import {useNavigation, useRoute} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  apiCategoriesRepository,
  isCategoryNameTaken,
  type NewCategory,
} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {saveCategory, updateCategory} from '@/modules/Inventory/repositories/useCases';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';

/** Creates a category and leads back to the product that wants one, or to the list of categories. */
export function useCreateCategory({onNameTaken}: {onNameTaken: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory'});
  const navigation = useNavigation();
  const {params} = useRoute<ScreenProps<'CreateCategoryPage'>['route']>();
  const isCreatingProduct = params?.isCreatingProduct;

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run(category: NewCategory, {create}) {
      const [created] = await create('category', (key) => saveCategory(apiCategoriesRepository)(category, key), {
        body: category,
        change: ([stored], key, was) =>
          stored ? updateCategory(apiCategoriesRepository)({...category, id: stored.id, was}, key) : false,
      });
      return created && {...created, name: category.name};
    },
    refreshes: 'changeCategories',
    successToast: isCreatingProduct ? undefined : t('createCategorySuccess'),
    failureToast: (error) =>
      isCategoryNameTaken(error) ? undefined : {title: t('error.title'), description: t('error.subtitle')},
    onFailure: (error) => isCategoryNameTaken(error) && onNameTaken(),
    onSuccess(created) {
      if (isCreatingProduct) {
        useInventoryStore.getState().setLastCategoryCreated(created);
        navigation.goBack();
        return;
      }
      navigation.navigate('CategoriesPage', undefined, {pop: true});
      createAnalyticsEvent({eventName: EventNames.appCategoryCreated});
    },
  });

  return {createCategory: write, isLoading: isWriting, isSuccess, isError};
}

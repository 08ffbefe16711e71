/*
 * Picks one empty state from three flags that the caller works out, and shows nothing if none is
 * set. The flags are tested in a fixed order and the first true one wins. Pictures and wording
 * partly depend on whether the store is a restaurant.
 */
import {useTranslation} from 'react-i18next';
import type {StyleProp, ViewStyle} from 'react-native';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';

interface EmptyProductsProps {
  search?: string;
  isEmptyBySearch?: boolean;
  isEmptyByCategory?: boolean;
  /** No product has the name that was searched for a category. */
  isEmptyBySearchAndCategory?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says why a search or a category shows no products. */
export function EmptyProducts({
  search,
  isEmptyBySearch,
  isEmptyByCategory,
  isEmptyBySearchAndCategory,
  containerStyle,
}: EmptyProductsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {isRestaurant} = useIsStoreTypeRestaurant();

  // Tested first, so if `isEmptyByCategory` is true as well, the message about the search is
  // shown. Only this case puts the searched text into its title.
  if (isEmptyBySearch) {
    return (
      <EmptyState
        imageSource="core.search"
        title={t(isRestaurant ? 'emptySearch.title' : 'emptySearch.inventoryTitle', {search})}
        containerStyle={containerStyle}
      />
    );
  }
  if (isEmptyByCategory) {
    return (
      <EmptyState
        imageSource={isRestaurant ? 'modules.inventory.preassureCooker' : 'core.noInventory'}
        title={t('emptyByCategory.title')}
        subtitle={t('emptyByCategory.subtitle')}
        containerStyle={containerStyle}
      />
    );
  }
  if (isEmptyBySearchAndCategory) {
    return (
      <EmptyState
        imageSource="core.noInventory"
        title={t(isRestaurant ? 'editCategory.emptyProducts.menuTitle' : 'editCategory.emptyProducts.title')}
        subtitle={t('editCategory.emptyProducts.subtitle')}
        containerStyle={containerStyle}
      />
    );
  }
  // With no flag set there is no reason to give, so a caller can render this component
  // unconditionally.
  return null;
}

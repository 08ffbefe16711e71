import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactElement, ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {KeyboardAwareScrollViewLegacy} from '@/modules/core/design/keyboard/KeyboardAwareScrollViewLegacy';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {CategoryForm} from '@/modules/Inventory/components/CategoryForm/CategoryForm';
import {useCategoryForm} from '@/modules/Inventory/components/CategoryForm/useCategoryForm';
import {ProductList} from '@/modules/Inventory/components/ProductList/ProductList';
import type {Product, ProductCategory} from '@/modules/Inventory/types';
import {useUpdateCategory} from './useUpdateCategory';

interface EditCategoryFormProps {
  category: ProductCategory;
  products: Product[];
  /** Stands in place of the products when there are none. */
  emptyState: ReactElement;
  /** Stands between the fields and the products. */
  children: ReactNode;
}

export function EditCategoryForm({category, products, emptyState, children}: EditCategoryFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editCategory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {control, isValid, isDirty, handleSubmit, seen, takeOver, showNameTaken} = useCategoryForm({category});
  const {updateCategory, isLoading, hasFailed} = useUpdateCategory({onSaved: takeOver, onNameTaken: showNameTaken});

  return (
    <KeyboardAwareScrollViewLegacy style={style.page}>
      <ProductList
        products={products}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={style.fields}>
            <CategoryForm control={control} hasUnsavedChanges={isDirty} isSaving={isLoading} />
            {children}
          </View>
        }
        ListEmptyComponent={emptyState}
        style={style.list}
        contentContainerStyle={style.content}
      />
      <BottomActionsContainer>
        <PrimaryButton
          text={t('save')}
          state={isLoading ? 'LOADING' : 'DEFAULT'}
          disabled={!isValid || !(isDirty || hasFailed)}
          testID="update-category-button"
          onPress={handleSubmit((values) =>
            updateCategory({before: {...seen, id: category.id}, after: {...values, id: category.id}}),
          )}
        />
        <PrimaryButton
          type="LINK"
          colorScheme="DANGER"
          icon="TrashCanIcon"
          withLinkIcon={false}
          text={t('delete')}
          disabled={isLoading}
          testID="delete-category-button"
          onPress={() => navigation.navigate('DeleteCategory', {category})}
        />
      </BottomActionsContainer>
    </KeyboardAwareScrollViewLegacy>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    list: {flex: 1},
    content: {padding: spacing.m},
    fields: {gap: spacing.m, paddingBottom: spacing.m},
  });

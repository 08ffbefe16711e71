import {PrimaryButton, RadioButtonContainer, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import type {ProductCategory} from '@/modules/Inventory/types';

interface CategorySelectorModalProps {
  isVisible: boolean;
  categories: ProductCategory[];
  activeCategoryId?: string;
  /** Gets nothing when the product is to have no category. */
  onSelect: (category?: ProductCategory) => void;
  onCreateCategory: () => void;
  onClose: () => void;
}

export function CategorySelectorModal({
  isVisible,
  categories,
  activeCategoryId,
  onSelect,
  onCreateCategory,
  onClose,
}: CategorySelectorModalProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.selectCategory'});
  const {colors, spacing} = useTheme().theme;

  return (
    <ModalBottomSheet
      allowBackdrop
      isVisible={isVisible}
      title={t('title')}
      footer={
        <BottomActions>
          <View style={{gap: spacing.xs}}>
            <PrimaryButton text={t('createCategory')} icon="GridIcon" onPress={onCreateCategory} />
            <PrimaryButton text={t('cancel')} colorScheme="SECONDARY" onPress={() => onSelect()} />
          </View>
        </BottomActions>
      }
      modalScrollContentStyle={{paddingTop: spacing.xs}}
      onClose={onClose}
    >
      {categories.length > 0 ? (
        <RadioButtonContainer
          // It marks a position, which another category takes when one is deleted.
          key={categories.map(({id}) => id).join()}
          data={categories}
          activeIndex={categories.findIndex(({id}) => id === activeCategoryId)}
          backgroundColor={colors.neutrals.white}
          setValue={(index) => onSelect(categories[index])}
        />
      ) : (
        <EmptyState imageSource="core.search" title={t('emptyTitle')} subtitle={t('emptySubtitle')} />
      )}
    </ModalBottomSheet>
  );
}

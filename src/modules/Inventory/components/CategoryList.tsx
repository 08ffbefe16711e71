import {useNavigation} from '@react-navigation/native';
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo, useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View, type LayoutRectangle, type ScrollViewProps} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {useGetProductsFilters} from '@/modules/Inventory/hooks/useGetProductsFilters';
import type {ProductCategory} from '@/modules/Inventory/types';
import {SelectButton} from './SelectButton';
import {SortingButton} from './SortingButton';

interface CategoryListProps extends ScrollViewProps {
  /** `categoryAll`, then those of the store. */
  categories: ProductCategory[];
  /** Explains the sorting to those who don't know it yet. */
  hasSortingHint?: boolean;
}

/** The categories to choose from, after the buttons that sort the products and lead to the categories. */
export const CategoryList = memo(function CategoryList({
  categories,
  hasSortingHint = false,
  ...listProps
}: CategoryListProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.categories'});
  const {style} = useThemedStyleAdapter(categoryListStyles);
  const navigation = useNavigation();
  const {activeCategory, setActiveCategory} = useGetProductsFilters();
  const {listRef, followRow, followChip} = useChipInView(activeCategory.id);

  return (
    <View style={style.row}>
      <SortingButton hasHint={hasSortingHint} />
      <RoundedButton
        icon={categories.length > 1 ? 'edit' : 'addition'}
        iconSize={resPx(20)}
        size={40}
        accessibilityLabel={t('title')}
        onPress={() => navigation.navigate('CategoriesPage')}
      />
      <ScrollView
        ref={listRef}
        horizontal
        role="radiogroup"
        aria-label={t('title')}
        showsHorizontalScrollIndicator={false}
        onLayout={({nativeEvent}) => followRow(nativeEvent.layout)}
        style={style.list}
        contentContainerStyle={style.chips}
        {...listProps}
      >
        {categories.map((category) => (
          <SelectButton
            key={category.id}
            isInRow
            ctaText={category.name}
            isSelected={category.id === activeCategory.id}
            onLayout={({nativeEvent}) => followChip(category.id, nativeEvent.layout)}
            onPress={() => setActiveCategory(category)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

/** Keeps the chosen chip in the middle of the row, as far as the row can scroll. */
function useChipInView(activeId: string) {
  const listRef = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const chips = useRef(new Map<string, LayoutRectangle>());

  const showChip = (id: string) => {
    const chip = chips.current.get(id);
    if (!chip || !rowWidth.current) return;
    listRef.current?.scrollTo({x: Math.max(0, chip.x + (chip.width - rowWidth.current) / 2), animated: true});
  };
  useEffect(() => showChip(activeId), [activeId]);

  return {
    listRef,
    followRow({width}: LayoutRectangle) {
      rowWidth.current = width;
      showChip(activeId);
    },
    followChip(id: string, place: LayoutRectangle) {
      chips.current.set(id, place);
      if (id === activeId) showChip(id);
    },
  };
}

const categoryListStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    // The chips run to the edge of the screen, and keep clear of the buttons. Around them is room for the ring of the focus.
    list: {flex: 1, marginVertical: -spacing.xxs, marginRight: -spacing.m},
    chips: {alignItems: 'center', gap: spacing.xs, padding: spacing.xxs, paddingRight: spacing.m},
  });

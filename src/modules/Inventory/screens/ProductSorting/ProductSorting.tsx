import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {SelectButton} from '@/modules/Inventory/components/SelectButton';
import type {ProductFilter} from '@/modules/Inventory/types';
import {useGetProductFilters} from './useGetProductFilters';
import {useProductSorting} from './useProductSorting';

const NONE: ProductFilter[] = [];

/** Where the user chooses the order of the products. */
export function ProductSorting() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.sorting'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const navigation = useNavigation();
  const {data = NONE} = useGetProductFilters();
  const {sortingData, handleSelect, handleApplySorting, handleClearSorting} = useProductSorting(data);

  return (
    <ModalBottomSheet
      title={t('title')}
      subTitle={t('subTitle')}
      onClose={navigation.goBack}
      modalScrollContentStyle={style.fields}
      footer={
        <View style={style.footer}>
          <PrimaryButton text={t('applyCta')} testID="apply-button" onPress={handleApplySorting} />
          <PrimaryButton
            text={t('clearCta')}
            colorScheme="SECONDARY"
            testID="clear-button"
            onPress={handleClearSorting}
          />
        </View>
      }
    >
      {sortingData.map((field) => (
        <ProductSortingCard key={field.field} data={field} onSelect={handleSelect} />
      ))}
    </ModalBottomSheet>
  );
}

interface ProductSortingCardProps {
  data: ProductFilter;
  onSelect: (field: string, value: string) => void;
}

function ProductSortingCard({data: {field, label, options}, onSelect}: ProductSortingCardProps) {
  const {style} = useThemedStyleAdapter(cardStyles);

  return (
    <View style={style.field}>
      <Typography fontWeight="800">{label}</Typography>
      <View role="radiogroup" aria-label={label} style={style.options}>
        {options.map((option) => (
          <View key={option.value} style={style.option}>
            <SelectButton
              ctaText={option.label}
              isSelected={option.isSelected}
              onPress={() => onSelect(field, option.value)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, corners, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    fields: {gap: spacing.m},
    footer: {
      gap: spacing.xs,
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.m,
      paddingBottom: Math.max(spacing.xs, insets.bottom),
      borderTopLeftRadius: corners.l,
      borderTopRightRadius: corners.l,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 -4px 8px rgba(34, 38, 42, 0.04)',
    },
  });

const cardStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    field: {gap: spacing.s},
    options: {flexDirection: 'row', gap: spacing.xs},
    option: {flex: 1},
  });

import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ProductFilter} from '@/modules/Inventory/types';
import {ProductSortingList} from './ProductSortingList';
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
      <ProductSortingList data={sortingData} onSelect={handleSelect} />
    </ModalBottomSheet>
  );
}

const createStyles = ({colors, corners, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    fields: {gap: spacing.m},
    footer: {
      gap: spacing.xs,
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: corners.l,
      borderTopRightRadius: corners.l,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 -4px 8px rgba(34, 38, 42, 0.04)',
    },
  });

/*
 * Offers a first product or a free sale while the inventory is empty, and moves on to choosing
 * products as soon as it isn't. The paginated product list decides which of the two applies, and
 * it is read again on focus, so a product created from here leads onward when the user returns.
 * The sale status from the route is passed along both ways to a sale.
 */
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetPaginatedProducts} from '@/modules/Inventory/hooks/useGetPaginatedProducts';
import {useNewProduct} from '@/modules/Inventory/hooks/useNewProduct';
import {useRefetchInventoryOnFocus} from '@/modules/Inventory/hooks/useRefetchInventoryOnFocus';

/** Stands in place of choosing products for a sale while the shop has none. */
export function EmptyProductsPage({navigation, route}: ScreenProps<'EmptyProducts'>) {
  const saleStatus = route.params?.saleStatus;
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.emptyProducts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isEmptyInventory, isError} = useGetPaginatedProducts();
  const createProduct = useNewProduct();
  useRefetchInventoryOnFocus();
  // Nobody knows what a list holds that couldn't be read.
  const isEmpty = isEmptyInventory && !isError;

  // An effect event reads the current navigation and saleStatus without making them reasons to run
  // the effect again. It replaces this page, so going back from the product choice doesn't land
  // here and bounce forward again.
  const chooseProducts = useEffectEvent(() => navigation.replace('SelectProduct', {saleStatus, isSale: true}));
  // A failed read counts as not empty, so it leads to SelectProduct as well.
  useEffect(() => {
    if (!isEmpty) chooseProducts();
  }, [isEmpty]);

  return (
    <View style={style.page}>
      <EmptyState
        imageSource="core.noInventory"
        title={t('title')}
        subtitle={t('subtitle')}
        containerStyle={style.message}
      />
      <View style={style.actions}>
        <PrimaryButton text={t('ctas.createProduct')} onPress={createProduct} />
        <PrimaryButton
          colorScheme="SECONDARY"
          text={t('ctas.createFreeSale')}
          onPress={() => navigation.navigate('CreateSale', {saleStatus})}
        />
      </View>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, padding: spacing.m, backgroundColor: colors.neutrals.gray_100},
    message: {justifyContent: 'flex-end'},
    actions: {flex: 1.5, gap: spacing.xs, paddingTop: spacing.l},
  });

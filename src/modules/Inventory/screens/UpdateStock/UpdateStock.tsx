import {resPx, useTheme} from 'native-ui-kit';
import {View} from 'react-native';
import {GenericError} from '@/modules/core/design/GenericError';
import {LoadingSpinner} from '@/modules/core/design/LoadingSpinner';
import {ModalBottomSheet} from '@/modules/core/design/ModalBottomSheet';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetProduct} from '@/modules/Inventory/hooks/useGetProduct';
import {VariantOptionStatus, type Product} from '@/modules/Inventory/types';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import {ProductDescription} from './ProductDescription';
import {StockEditor} from './StockEditor';

/** Changes how much there is of a product, without opening its form. */
export function UpdateStock({navigation, route}: ScreenProps<'UpdateStock'>) {
  const {spacing} = useTheme().theme;
  const {country} = useStoreCountry();
  const {product, isFresh, isError, refetch} = useGetProduct(route.params);

  const renderContent = () => {
    if (isError) return <GenericError onPress={refetch} />;
    if (!product || !isFresh) return <LoadingSpinner containerStyle={{flex: undefined, height: resPx(200)}} />;
    return (
      <>
        {product.description && <ProductDescription description={product.description} />}
        <StockEditor product={product} onClose={navigation.goBack} />
      </>
    );
  };

  return (
    <ModalBottomSheet
      allowScroll={false}
      title={isError ? undefined : product?.name}
      subTitle={product && !isError ? formatPrice(findPrices(product), country) : undefined}
      subTitleNumberOfLines={2}
      onClose={navigation.goBack}
    >
      <View style={{flexShrink: 1, gap: spacing.xs}}>{renderContent()}</View>
    </ModalBottomSheet>
  );
}

/** One price, or the lowest and the highest of the combinations. */
function findPrices({price, variants = []}: Product) {
  const prices = variants
    .filter(({status}) => status === VariantOptionStatus.ENABLED)
    .map((variant) => variant.price);
  return prices.length > 0 ? [...new Set([Math.min(...prices), Math.max(...prices)])] : price;
}

import {resPx, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {Offline} from '@/modules/core/design/states/Offline';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetProduct} from '@/modules/Inventory/hooks/useGetProduct';
import {findPrices} from '@/modules/Inventory/utils/findPrices';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import {ProductDescription} from './ProductDescription';
import {StockEditor} from './StockEditor';

/** Changes how much there is of a product, without opening its form. */
export function UpdateStock({navigation, route}: ScreenProps<'UpdateStock'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {spacing} = useTheme().theme;
  const {country} = useStoreCountry();
  const {isConnected} = useInternetConnection();
  const {product, isFresh, isFetching, isError, isGone, refetch} = useGetProduct(route.params);

  const renderContent = () => {
    if (isGone) {
      return <EmptyState imageSource="core.search" title={t('gone')} containerStyle={{paddingBottom: spacing.l}} />;
    }
    if (product && isFresh) {
      return (
        <>
          {product.description && <ProductDescription description={product.description} />}
          <StockEditor product={product} onClose={navigation.goBack} />
        </>
      );
    }
    if (!isConnected) return <Offline onPress={refetch} containerStyle={{paddingBottom: spacing.l}} />;
    if (isError && !isFetching) return <GenericError onPress={refetch} containerStyle={{paddingBottom: spacing.l}} />;
    return <LoadingSpinner containerStyle={{minHeight: resPx(200)}} />;
  };

  return (
    <ModalBottomSheet
      allowScroll={false}
      title={product?.name}
      subTitle={product && formatPrice(findPrices(product), country)}
      subTitleNumberOfLines={2}
      onClose={navigation.goBack}
    >
      <View style={{flexShrink: 1, gap: spacing.xs}}>{renderContent()}</View>
    </ModalBottomSheet>
  );
}

import {PrimaryButton, resPx, useTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {GenericError} from '@/modules/core/design/states/GenericError';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetProduct} from '@/modules/Inventory/hooks/useGetProduct';
import {ListProductQuantityVariants} from './ListProductQuantityVariants';
import {useVariantQuantities} from './useVariantQuantities';

/** How many of each combination of a product are sold or bought. */
export function SelectProductQuantityVariantsPage({navigation, route}: ScreenProps<'SelectProductQuantityVariants'>) {
  const {productId, isSale = false} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.selectProductQuantityVariants'});
  const {colors, spacing} = useTheme().theme;
  const {isConnected} = useInternetConnection();
  const {product, isFresh, isError, refetch} = useGetProduct({productId});
  const {variants, changeQuantity, choose} = useVariantQuantities(product);
  const [isConfirmed, setIsConfirmed] = useState(false);
  // What the device remembers can be filled in at once, but it is taken at the prices of today.
  const isReady = isFresh || isError || !isConnected;

  const takeOver = useEffectEvent(() => {
    choose();
    navigation.goBack();
  });
  useEffect(() => {
    if (isConfirmed && isReady) takeOver();
  }, [isConfirmed, isReady]);

  return (
    <ModalBottomSheet
      allowScroll={false}
      title={product?.name}
      subTitle={product && t('subtitle')}
      onClose={navigation.goBack}
      footer={
        product && (
          <BottomActions>
            <PrimaryButton
              text={t('ctaLabel')}
              state={isConfirmed ? 'LOADING' : 'DEFAULT'}
              onPress={() => setIsConfirmed(true)}
            />
          </BottomActions>
        )
      }
    >
      <FetchStatusLayout
        isLoading={!product && !isError}
        isError={!product}
        refetch={refetch}
        loadingStyle={{flex: undefined, height: resPx(200)}}
        ErrorComponent={<GenericError containerStyle={{paddingBottom: spacing.l}} onPress={refetch} />}
        ContainerComponent={View}
        containerStyle={{flexShrink: 1, marginBottom: spacing.m, backgroundColor: colors.neutrals.white}}
      >
        <ListProductQuantityVariants
          productId={productId}
          variants={variants}
          isSale={isSale}
          onQuantityChange={changeQuantity}
        />
      </FetchStatusLayout>
    </ModalBottomSheet>
  );
}

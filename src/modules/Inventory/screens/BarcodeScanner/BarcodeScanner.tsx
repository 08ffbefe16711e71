import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import {useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {returnToPrevious} from '@/modules/Inventory/utils/returnToPrevious';
import {camera} from '@/platform/camera';
import type {ScannedCode} from '@/platform/camera/types';
import {barcodeListeners} from './barcodeListeners';
import {CameraScanner} from './CameraScanner';
import {SubmitScanned} from './SubmitScanned';
import {TypedCode} from './TypedCode';
import {useBarcodes} from './useBarcodes';
import {useFindSkuProduct} from './useFindSkuProduct';

/** Gives the first code to the form below, or with `searchProduct` the products of all that are read. */
export function BarcodeScanner({navigation, route}: ScreenProps<'BarcodeScanner'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.barcode'});
  const {barcodes, addBarcode, handleBarcodeScan} = useBarcodes();
  const {isFetching, isError, products, searchAgain} = useFindSkuProduct(barcodes);
  const isDone = useRef(false);
  const isSearching = route.params?.searchProduct;
  const finishText = !isFetching && products.length > 0 ? t('finish', {count: products.length}) : undefined;
  const spoken = useAnnouncement(finishText, {onlyChanges: true});

  useLeaveGuard({hasUnsavedChanges: products.length > 0, isSaving: false});

  useEffect(() => {
    const {beforeRemove} = barcodeListeners({navigation});
    return navigation.addListener('beforeRemove', beforeRemove);
  }, [navigation]);

  const handBack = (params?: {sku: string}) => {
    // The camera goes on reading while the screen slides away.
    if (isDone.current) return;
    isDone.current = true;
    const scannedProducts = products.map((product) => ({...product, isByScanner: true}));
    programmaticNavigation.run(() => returnToPrevious(navigation, {scannedProducts, ...params}));
  };

  const takeScanned = (codes: ScannedCode[]) => {
    if (isSearching) handleBarcodeScan(codes);
    else if (codes[0]) handBack({sku: codes[0].value});
  };
  const takeTyped = (code: string) => {
    if (!isSearching) return handBack({sku: code});
    addBarcode(code);
    searchAgain(code);
  };

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <CameraScanner
          onCodeScanned={takeScanned}
          renderNotDevice={camera.isOptional && <EmptyState title={t('noCamera')} subtitle={t('noCameraHelp')} />}
          renderNotPermissions={
            camera.isOptional && <EmptyState title={t('noPermission')} subtitle={t('noPermissionHelp')} />
          }
        />
        {/* Over the camera's picture, which would jump if it had to make room. */}
        <View {...spoken} style={styles.findings}>
          {!isFetching && <SubmitScanned finishText={finishText} isError={isError} onFinish={() => handBack()} />}
        </View>
      </View>
      {camera.isOptional && <TypedCode onSubmit={takeTyped} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  findings: {...StyleSheet.absoluteFill, justifyContent: 'space-between', pointerEvents: 'box-none'},
});

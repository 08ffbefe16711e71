import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';

/** Takes the code that the scanner hands back to the screen, once. */
export function useScannedSku(onScanned: (sku: string) => void) {
  const navigation = useNavigation<AppNavigation>();
  const {params} = useRoute<RouteProp<Record<string, {sku?: string} | undefined>>>();
  const sku = params?.sku;

  const take = useEffectEvent((scanned: string) => {
    onScanned(scanned);
    navigation.setParams({sku: undefined});
  });
  useEffect(() => {
    if (sku) take(sku);
  }, [sku]);
}

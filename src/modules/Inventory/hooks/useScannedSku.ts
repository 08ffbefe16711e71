import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import type {SetValueConfig} from 'react-hook-form';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';

type SetSku = (name: 'sku', sku: string, options: SetValueConfig) => void;

/** Takes the code that the scanner hands back to the screen into its form, once. */
export function useScannedSku(setValue: SetSku) {
  const navigation = useNavigation<AppNavigation>();
  const {params} = useRoute<RouteProp<Record<string, {sku?: string} | undefined>>>();
  const sku = params?.sku;

  const take = useEffectEvent((scanned: string) => {
    setValue('sku', scanned, {shouldDirty: true, shouldTouch: true, shouldValidate: true});
    navigation.setParams({sku: undefined});
  });
  useEffect(() => {
    if (sku) take(sku);
  }, [sku]);
}

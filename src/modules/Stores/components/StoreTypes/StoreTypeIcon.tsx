import type {StoreTypeIcons} from '@/data/storeTypes/storeTypeKeys';
import type {StoreType} from '@/modules/core/stores/storeTypeDtoToStoreType';
import {StoreTypeIconMapper} from './StoreTypeIconMapper';

interface StoreTypeIconProps {
  /** Without one the general drawing shows. */
  storeType?: Pick<StoreType, 'typeKey' | 'icon'>;
  size: number;
  color?: string;
}

export function StoreTypeIcon({storeType, size, color}: StoreTypeIconProps) {
  const {typeKey, icon = 'other'} = storeType ?? {};
  // Some types have a drawing under their own key, the others only under the name of their icon.
  const Drawing = StoreTypeIconMapper[typeKey as StoreTypeIcons] ?? StoreTypeIconMapper[icon];
  return <Drawing width={size} height={size} color={color} />;
}

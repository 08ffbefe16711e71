import {storeTypeIconsMap, type StoreTypeIcons} from '@/data/storeTypes/storeTypeKeys';

export interface StoreTypeDto {
  id: number;
  description: string;
  typeKey: string;
}

/** A store type as the country's list offers it. */
export interface StoreType extends StoreTypeDto {
  icon: StoreTypeIcons;
}

const icons: Partial<Record<string, StoreTypeIcons>> = storeTypeIconsMap;

export const storeTypeDtoToStoreType = ({id, description, typeKey}: StoreTypeDto): StoreType => ({
  id,
  description,
  typeKey,
  icon: icons[typeKey] ?? 'other',
});

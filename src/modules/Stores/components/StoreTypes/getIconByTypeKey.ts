import {storeTypeIconsMap} from '@/data/storeTypes/storeTypeKeys';
import {StoreTypeIconMapper} from './StoreTypeIconMapper';

const drawings: Partial<Record<string, (typeof StoreTypeIconMapper)['other']>> = StoreTypeIconMapper;
const icons: Partial<Record<string, string>> = storeTypeIconsMap;

/** The drawing of a kind of store: some have one under their own key, the others under the name of their icon. */
export const getIconByTypeKey = (typeKey = '') =>
  drawings[typeKey] ?? drawings[icons[typeKey] ?? ''] ?? StoreTypeIconMapper.other;

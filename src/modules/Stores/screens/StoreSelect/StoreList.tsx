import {resPx} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {useGetStoreTypeProps} from '@/modules/Stores/hooks/useGetStoreTypeProps';
import {StoreItem, type StoreItemProps} from './StoreItem';

interface StoreListProps {
  stores: Store[];
  onStoreSelect: (store: Store) => void;
  onStoreEdit: (store: Store) => void;
}

/** The store the user is in, and below it the others. */
export function StoreList({stores, onStoreSelect, onStoreEdit}: StoreListProps) {
  const {store: current, isPermissionGranted} = useSession();

  return (
    <View>
      <ListedStore
        store={current}
        isSelected
        canEdit={isPermissionGranted(PERMISSIONS.SHOW_BUSINESS_INFO)}
        onEdit={() => onStoreEdit(current)}
      />
      {stores
        .filter(({id}) => id !== current.id)
        .map((store) => (
          <View key={store.id}>
            <Divider />
            <ListedStore store={store} onPress={() => onStoreSelect(store)} />
          </View>
        ))}
    </View>
  );
}

function ListedStore({store, ...props}: {store: Store} & Omit<StoreItemProps, 'name' | 'description' | 'icon'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const {storeTypeDescription = t('other'), StoreTypeIcon} = useGetStoreTypeProps(store);
  const edge = resPx(20);

  return (
    <StoreItem
      {...props}
      name={store.name}
      description={storeTypeDescription}
      icon={<StoreTypeIcon width={edge} height={edge} />}
    />
  );
}

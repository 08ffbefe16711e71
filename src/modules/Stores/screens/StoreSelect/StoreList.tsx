import {resPx} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {StoreTypeIcon} from '@/modules/Stores/components/StoreTypes/StoreTypeIcon';
import {StoreItem} from './StoreItem';

interface StoreListProps {
  stores: Store[];
  onStoreSelect: (store: Store) => void;
  onStoreEdit: (store: Store) => void;
}

/** The store the user is in, and below it the others. */
export function StoreList({stores, onStoreSelect, onStoreEdit}: StoreListProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const {store: current, isPermissionGranted} = useSession();
  const {storeTypes} = useStoreTypes();

  const describe = ({name, storeTypeId}: Store) => {
    const storeType = storeTypes.find(({id}) => id === storeTypeId);
    return {
      name,
      description: storeType?.description ?? t('other'),
      icon: <StoreTypeIcon storeType={storeType} size={resPx(20)} />,
    };
  };

  return (
    <View>
      <StoreItem
        {...describe(current)}
        isSelected
        canEdit={isPermissionGranted(PERMISSIONS.SHOW_BUSINESS_INFO)}
        onEdit={() => onStoreEdit(current)}
      />
      {stores
        .filter(({id}) => id !== current.id)
        .map((store) => (
          <View key={store.id}>
            <Divider />
            <StoreItem {...describe(store)} onPress={() => onStoreSelect(store)} />
          </View>
        ))}
    </View>
  );
}

import type {IconName} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import type {MovementsFilter} from '@/modules/Movements/types';
import type {EntityType} from './EntityType';
import {FilterSelectionCard} from './FilterSelectionCard';
import {FilterSelectionModal} from './FilterSelectionModal';

interface EntityFilterProps {
  entityType: EntityType;
  icon: IconName;
  filter: MovementsFilter[];
  setFilter: (filter: MovementsFilter[]) => void;
}

/** Says how many people of one kind the movements are narrowed to, and opens the sheet that picks them. */
export function EntityFilter({entityType, icon, filter, setFilter}: EntityFilterProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.filters'});
  const {isConnected} = useInternetConnection();
  const [showModal, setShowModal] = useState(false);

  return (
    <>
      <FilterSelectionCard
        labelText={t(entityType)}
        icon={icon}
        itemsSelectedCount={filter.length}
        disabled={!isConnected}
        onPress={() => setShowModal(true)}
      />
      <FilterSelectionModal
        entityType={entityType}
        isVisible={showModal}
        initialSelectedValues={filter.map(({id}) => id)}
        onSelect={(ids) => setFilter(ids.map((id) => ({id})))}
        onClose={() => setShowModal(false)}
      />
    </>
  );
}

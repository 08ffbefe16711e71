import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {Movements} from './Movements';

/** The Balance tab. */
export function MovementsLoad() {
  const {store, user} = useSession();
  const navigation = useNavigation();
  const hasAskedForName = useRef(false);

  // Another store has other clients, suppliers and employees.
  useEffect(() => useMovementsFiltersStore.getState().resetFilters, [store.id]);

  useEffect(() => {
    if (user.first_name || hasAskedForName.current) return;
    hasAskedForName.current = true;
    navigation.navigate('CompleteProfileModal');
  }, [user, navigation]);

  return <Movements />;
}

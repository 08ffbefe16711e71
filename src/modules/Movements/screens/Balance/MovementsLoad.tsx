import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSession} from '@/modules/core/session/SessionContext';
import {CalendarTab} from '@/modules/Movements/components/CalendarStrip/CalendarTab';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';

/** The Balance tab. */
export function MovementsLoad() {
  const {store} = useSession();

  // Another store has other clients, suppliers and employees.
  useEffect(() => useMovementsFiltersStore.getState().resetFilters, [store.id]);

  return (
    <View style={styles.screen}>
      <CalendarTab />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});

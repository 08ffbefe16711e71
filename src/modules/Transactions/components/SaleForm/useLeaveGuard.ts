import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {programmaticNavigation} from './programmaticNavigation';

interface LeaveGuard {
  hasUnsavedChanges: boolean;
  /** Empties what the sale shares with other screens. */
  resetFlow: () => void;
}

/** Asks before a sale with unsaved changes is left. */
export function useLeaveGuard({hasUnsavedChanges, resetFlow}: LeaveGuard) {
  const navigation = useNavigation();

  const handleLeave = useEffectEvent((event: {preventDefault(): void; data: {action: any}}) => {
    if (programmaticNavigation.isActive || !hasUnsavedChanges) return resetFlow();
    event.preventDefault();
    navigation.navigate('ConfirmDiscard', {action: event.data.action, onConfirm: resetFlow});
  });

  useEffect(() => navigation.addListener('beforeRemove', (event) => handleLeave(event)), [navigation]);
}

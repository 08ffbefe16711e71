import {useNavigation, type EventArg, type NavigationAction} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {programmaticNavigation} from './programmaticNavigation';

interface LeaveGuard {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
}

/** Asks before a form with unsaved changes is left, and holds the page while it is being saved. */
export function useLeaveGuard({hasUnsavedChanges, isSaving}: LeaveGuard) {
  const navigation = useNavigation();

  const handleLeave = useEffectEvent((event: EventArg<'beforeRemove', true, {action: NavigationAction}>) => {
    if (programmaticNavigation.isActive || !(hasUnsavedChanges || isSaving)) return;
    event.preventDefault();
    if (!isSaving) navigation.navigate('ConfirmDiscard', {action: event.data.action});
  });

  useEffect(() => navigation.addListener('beforeRemove', (event) => handleLeave(event)), [navigation]);
}

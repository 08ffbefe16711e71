import {useNavigation, type EventArg, type NavigationAction} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {afterBrowserStep} from './browserSteps';
import {programmaticNavigation} from './programmaticNavigation';
import {askBeforeRestart} from './restartApp';

interface LeaveGuard {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
  /** Called when the user leaves without the changes. */
  onDiscard?: () => void;
}

/** Asks before a form with unsaved changes is left, and holds the page while it is being saved. */
export function useLeaveGuard({hasUnsavedChanges, isSaving, onDiscard}: LeaveGuard) {
  const navigation = useNavigation();
  const isHeld = hasUnsavedChanges || isSaving;

  const handleLeave = useEffectEvent((event: EventArg<'beforeRemove', true, {action: NavigationAction}>) => {
    // What lies on the page, such as an open keypad, may have taken the step back for itself.
    if (event.defaultPrevented || programmaticNavigation.isActive || !isHeld) return;
    event.preventDefault();
    if (isSaving) return;
    const leave = () => {
      onDiscard?.();
      // By the form's own stack, which may lie within another page.
      navigation.dispatch(event.data.action);
    };
    afterBrowserStep(() => navigation.navigate('ConfirmDiscard', {onConfirm: leave}));
  });

  useEffect(() => navigation.addListener('beforeRemove', (event) => handleLeave(event)), [navigation]);
  useEffect(() => (isHeld ? askBeforeRestart() : undefined), [isHeld]);
}

import {updates} from '@/platform/updates';
import {askBeforeReload} from './browserSteps';
import {navigationRef} from './navigationRef';
import {programmaticNavigation} from './programmaticNavigation';

let changedForms = 0;

/** Has the user asked before a restart throws away what was typed, until the returned function is called. */
export function askBeforeRestart() {
  changedForms++;
  const stopAsking = askBeforeReload();
  return () => {
    changedForms--;
    stopAsking();
  };
}

function restart() {
  // The page goes a moment after the call, so only a failure lets the forms ask again.
  programmaticNavigation.isActive = true;
  updates.restart().catch(() => {
    programmaticNavigation.isActive = false;
  });
}

/** Starts the app anew where nothing less helps. */
export function restartApp() {
  if (changedForms === 0) restart();
  else navigationRef.navigate('ConfirmDiscard', {isRestart: true, onConfirm: restart});
}

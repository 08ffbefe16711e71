/*
 * Folds Expo's two flags into one answer; `canAskAgain` counts only without a grant.
 */
import type {PermissionAnswer} from './types';

export function toPermissionAnswer({granted, canAskAgain}: {granted: boolean; canAskAgain: boolean}): PermissionAnswer {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

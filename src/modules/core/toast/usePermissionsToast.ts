import {t} from 'i18next';
import {useToast} from './useToast';

/** What the user is told in place of an action that the owner hasn't granted. */
export const describeMissingRight = () => ({
  title: t('commons.permissions.deniedTitle'),
  description: t('commons.permissions.deniedDescription'),
});

export function usePermissionsToast() {
  const {showToast} = useToast();

  return {showPermissionDeniedToast: () => showToast({type: 'danger', ...describeMissingRight()})};
}

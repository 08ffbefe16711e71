import {useTranslation} from 'react-i18next';
import {useToast} from './useToast';

/** What the user is told in place of an action that the owner hasn't granted. */
export function usePermissionsToast() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.permissions'});
  const {showToast} = useToast();

  return {
    showPermissionDeniedToast: () =>
      showToast({type: 'danger', title: t('deniedTitle'), description: t('deniedDescription')}),
  };
}

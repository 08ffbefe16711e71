import {useTranslation} from 'react-i18next';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useOnePress} from '@/modules/core/writes/useOnePress';

/** Hands something to another app or the gallery: one thing at a time, and with a word when it fails. */
export function useMenuAction() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {showToast} = useToast();
  const {onePress, isBusy} = useOnePress();

  const run = (action: () => Promise<void>) =>
    onePress(() => action().catch(() => showToast({type: ToastType.danger, title: t('title')})));

  return {run, isBusy};
}

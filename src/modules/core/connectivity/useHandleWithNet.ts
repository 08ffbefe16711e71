import {useTranslation} from 'react-i18next';
import {useToastAdapter} from '@/modules/core/toast/useToastAdapter';
import {connectivity} from '@/platform/connectivity';

/** Makes an action run only while the device is online; otherwise a toast says why nothing happens. */
export function useHandleWithNet(onOffline?: () => void) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.errors'});
  const {showToast} = useToastAdapter();

  return <Arguments extends unknown[]>(action: (...args: Arguments) => unknown) =>
    (...args: Arguments) => {
      if (connectivity.isConnected()) {
        action(...args);
        return;
      }
      onOffline?.();
      showToast({
        message: t('offline'),
        nativeAndroidToastOptions: {duration: 'LONG'},
        customToastType: 'danger',
      });
    };
}

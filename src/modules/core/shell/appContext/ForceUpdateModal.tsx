import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {Modal} from 'react-native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {appState} from '@/platform/appState';

const ForceUpdate = lazyScreen(() => import('./ForceUpdate'), 'ForceUpdate');

/** Lies over the whole app for as long as its version is too old, with no way past it. */
export function ForceUpdateModal() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.forceUpdate'});
  const {data: mustUpdate = false, refetch} = useQuery({
    queryKey: ['APP_MIN_VERSION'],
    queryFn: async () => (await import('./isUpdateNeeded')).isUpdateNeeded(),
    networkMode: 'always',
    // The answer is for this version of the app only.
    meta: {persist: false},
  });

  useEffect(() => {
    let last = appState.current();
    return appState.addListener((activity) => {
      if (activity === 'active' && last !== 'active') refetch();
      last = activity;
    });
  }, [refetch]);

  return mustUpdate ? (
    <Modal accessibilityLabel={t('title')}>
      <ForceUpdate />
    </Modal>
  ) : null;
}

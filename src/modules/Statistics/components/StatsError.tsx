/*
 * Fills the generic error view with the translated texts of the statistics and hands it the
 * caller's onPress, which the list and the dashboard use to load again.
 */
import {useTranslation} from 'react-i18next';
import {GenericError} from '@/modules/core/design/states/GenericError';

interface StatsErrorProps {
  onPress?: () => void;
  withPadding?: boolean;
  testID?: string;
}

/** Stands in place of statistics that couldn't be loaded. */
export function StatsError({onPress, withPadding = false, testID = 'stats-error'}: StatsErrorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.statsError'});

  return (
    <GenericError
      title={t('title')}
      subtitle={t('description')}
      ctaLabel={t('action')}
      onPress={onPress}
      withPadding={withPadding}
      testID={testID}
    />
  );
}

import {PrimaryButton} from 'native-ui-kit/buttons/PrimaryButton';
import {useTranslation} from 'react-i18next';
import {LoadError} from '../design/LoadError';
import {endSession} from '../session/endSession';

/** Shown when user or stores could not be loaded. */
export function SessionStartError({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'menu.commons'});

  return (
    <LoadError onRetry={onRetry}>
      <PrimaryButton text={t('logout')} colorScheme="SECONDARY" onPress={() => endSession().catch(() => {})} />
    </LoadError>
  );
}

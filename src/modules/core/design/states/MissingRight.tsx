import {useTranslation} from 'react-i18next';
import {GenericError} from './GenericError';

/** Stands in place of a screen that the owner hasn't opened to the user, who came by a link, say. */
export function MissingRight() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.permissions'});
  return <GenericError title={t('deniedTitle')} subtitle={t('deniedDescription')} />;
}

import {useTranslation} from 'react-i18next';
import {EmptyState} from '@/modules/core/design/states/EmptyState';

interface RequestPermissionsProps {
  /** The phone doesn't ask the user any more. */
  isBlocked: boolean;
  onPress: () => void;
}

/** Stands in place of the phone's contacts until they may be read. */
export function RequestPermissions({isBlocked, onPress}: RequestPermissionsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'contactsV2.requestPermissions'});

  return (
    <EmptyState
      imageSource="modules.printer.settings"
      title={t('title')}
      subtitle={t(isBlocked ? 'permissionBlockedText' : 'subtitle')}
      cta={isBlocked ? undefined : {title: t('ctaButtonText'), onPress}}
    />
  );
}

/*
 * Fills EmptyState with the picture and texts for a lost connection, and a button when onPress is
 * given.
 */
import {useTranslation} from 'react-i18next';
import {EmptyState, type EmptyStateProps} from './EmptyState';

/**
 * Picture and texts can't be replaced from outside; only the layout can.
 */
interface OfflineProps extends Pick<EmptyStateProps, 'containerStyle' | 'withPadding'> {
  onPress?: () => void;
}

export function Offline({onPress, ...emptyStateProps}: OfflineProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.withoutInter'});

  return (
    <EmptyState
      isProblem
      imageSource="core.wifiOff"
      title={t('title')}
      subtitle={t('subtitle')}
      cta={onPress && {title: t('ctaLabel'), onPress}}
      {...emptyStateProps}
    />
  );
}

/*
 * Fills EmptyState with an error picture and translated texts that a caller can replace; the
 * button is there only with onPress.
 */
import {useTranslation} from 'react-i18next';
import {EmptyState, type EmptyStateProps} from './EmptyState';

interface GenericErrorProps extends Omit<EmptyStateProps, 'cta'> {
  onPress?: () => void;
  ctaLabel?: string;
}

/** Stands in place of what couldn't be loaded. */
export function GenericError({
  onPress,
  title,
  subtitle,
  ctaLabel,
  testID = 'generic-error',
  ...emptyStateProps
}: GenericErrorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});

  // The spread comes last, so a caller's imageSource or isProblem replaces the one set here.
  return (
    <EmptyState
      isProblem
      imageSource="core.error"
      title={title ?? t('title')}
      subtitle={subtitle ?? t('subtitle')}
      cta={onPress && {title: ctaLabel ?? t('ctaLabel'), onPress}}
      testID={testID}
      {...emptyStateProps}
    />
  );
}

/*
 * Explains that Bluetooth permission is missing and, unless cantHasBlue is set, offers a button to
 * get it.
 */
import {useTranslation} from 'react-i18next';
import {EmptyState} from '@/modules/core/design/states/EmptyState';

interface PrinterBluePermissionsProps {
  /** The phone doesn't ask the user any more. */
  cantHasBlue: boolean;
  /**
   * Reached only through that button, so it is not called while cantHasBlue is set.
   */
  onGetPermissions: () => void;
}

export function PrinterBluePermissions({cantHasBlue, onGetPermissions}: PrinterBluePermissionsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'print.bluePermissions'});

  return (
    <EmptyState
      imageSource="modules.printer.settings"
      title={t('blueLabelOff')}
      subtitle={t(cantHasBlue ? 'cantHaveBlueLabel' : 'bluePermissionsLabel')}
      cta={cantHasBlue ? undefined : {title: t('bluePermissionsButton'), onPress: onGetPermissions}}
    />
  );
}

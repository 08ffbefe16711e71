import {Typography, useTheme} from 'native-ui-kit';
import {TopAlert} from 'native-ui-kit/banners/TopAlert';
import {FontTypes} from 'native-ui-kit/typography';
import {Trans, useTranslation} from 'react-i18next';

/** Warns that other products use the same options. */
export function VariantEditWarning({onClose}: {onClose: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {warning_900} = useTheme().theme.colors.semantic.warning;

  return (
    <TopAlert
      withBorder
      type="warn"
      textSize="xs"
      fontFamily={FontTypes.Roboto}
      closeIcon="CloseCircle"
      onClose={onClose}
      text={
        <Trans
          t={t}
          i18nKey="editVariantWarning"
          components={{bold: <Typography variant="xs" fontFamily={FontTypes.Roboto700} color={warning_900} />}}
        />
      }
    />
  );
}

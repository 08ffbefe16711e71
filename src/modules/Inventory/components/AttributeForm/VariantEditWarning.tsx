import {FontTypes, TopAlert, Typography, useTheme} from 'native-ui-kit';
import type {ComponentProps} from 'react';
import {Trans, useTranslation} from 'react-i18next';

type VariantEditWarningProps = Pick<ComponentProps<typeof TopAlert>, 'onClose' | 'textSize' | 'containerStyle'>;

/** Warns that other products use the same options. */
export function VariantEditWarning({textSize = 's', ...alertProps}: VariantEditWarningProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {warning_900} = useTheme().theme.colors.semantic.warning;

  return (
    <TopAlert
      {...alertProps}
      withBorder
      type="warn"
      textSize={textSize}
      fontFamily={FontTypes.Roboto}
      closeIcon="CloseCircle"
      text={
        <Trans
          t={t}
          i18nKey="editVariantWarning"
          components={{bold: <Typography variant={textSize} fontFamily={FontTypes.Roboto700} color={warning_900} />}}
        />
      }
    />
  );
}

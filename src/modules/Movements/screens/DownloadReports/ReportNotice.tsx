import type {ParseKeys, TOptions} from 'i18next';
import {FontTypes, TopAlert, Typography, useTheme} from 'native-ui-kit';
import {Trans, useTranslation} from 'react-i18next';

export interface ReportNoticeText {
  i18nKey: ParseKeys<'translation', TOptions, 'movements.reportsDrawer'>;
  values?: Record<string, string>;
}

/** Says of which days the report will be. */
export function ReportNotice({i18nKey, values}: ReportNoticeText) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const {info_900} = useTheme().theme.colors.semantic.info;
  const bold = <Typography variant="s" fontWeight="800" color={info_900} />;

  return (
    <TopAlert
      withBorder
      type="info"
      fontFamily={FontTypes.Regular}
      text={<Trans t={t} i18nKey={i18nKey} values={values} components={{bold}} />}
    />
  );
}

import {
  summaryAlertAccumulativeDebtsFactory,
  summaryAlertBalanceFactory,
  summaryAlertFactory,
} from '@/modules/Alerts/utils/summaryTables';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {Screens} from '@/modules/core/navigation/ScreenProps';

/** The figures of a day, week or month as the sheet lists them, or as the picture to share does. */
export function useFormattedSummaryAlert({alert, details}: Screens['AlertDetail'], {isReceipt = false} = {}) {
  const {country} = useStoreCountry();
  const translations = useLanguageContext().inBox.alerts.summaryDetails;
  const summary = {alert, details, country, translations, isReceipt};

  return {
    summary: summaryAlertFactory(summary),
    total: summaryAlertBalanceFactory(summary),
    debts: summaryAlertAccumulativeDebtsFactory(summary),
  };
}

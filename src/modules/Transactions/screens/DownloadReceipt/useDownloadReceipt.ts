import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {shareContent} from '@/modules/core/design/shareContent';
import {downloadFile} from '@/modules/core/files/downloadFile';
import {generateFileNameWithUnixTime} from '@/modules/core/files/generateFileNameWithUnixTime';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getTransactionReceipt} from '@/modules/Transactions/repositories/useCases';

/** The kinds of file, by their extension. */
export const ReceiptFileType = {PDF: 'pdf', JPG: 'jpg'} as const;
export type ReceiptFileType = (typeof ReceiptFileType)[keyof typeof ReceiptFileType];

const assetTypeEventMapper = {pdf: 'PDF', jpg: 'image'} satisfies Record<ReceiptFileType, string>;

const GET_RECEIPT_URL_ERROR = 'Error getting receipt url';

interface WantedReceipt {
  transactionId: string;
  fileType: ReceiptFileType;
}

/** Has the back end write a receipt, and opens the share sheet with it. */
export function useDownloadReceipt({onEnd}: {onEnd: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.shareReceipt'});
  const {locale} = useStoreCountry().country;
  const timezone = useStoreTimeZone();
  const {store} = useSession();

  const {write, isWriting} = useWrite({
    async run({transactionId, fileType}: WantedReceipt) {
      const receipt = {transactionId, fileType, timezone, locale};
      const {filePath: fileUrl} = await getTransactionReceipt(apiTransactionsRepository)(receipt);
      if (!fileUrl) throw new Error(GET_RECEIPT_URL_ERROR);

      const filename = generateFileNameWithUnixTime({filename: t('fileName'), extension: fileType});
      const {localFilePath} = await downloadFile({fileUrl, filename});
      const title = `${t('title')} ${store.name}`;
      const result = await shareContent({title, subject: title, url: `file://${localFilePath}`, filename});
      createAnalyticsEvent({
        eventName: EventNames.appReceiptDownloaded,
        params: {asset_type: assetTypeEventMapper[fileType]},
      });
      return result;
    },
    refreshes: 'nothing',
    successToast: ({dismissedAction, instead}) => (dismissedAction || instead ? undefined : t('success')),
    failureToast: t('error'),
    onSuccess: onEnd,
    onFailure: onEnd,
  });

  return {generateReceipt: write, isPending: isWriting};
}

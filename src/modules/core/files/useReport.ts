import {useState} from 'react';
import {shareContent} from '@/modules/core/design/shareContent';
import {ToastType, useToastStore} from '@/modules/core/toast/useToast';
import {useWrite} from '@/modules/core/writes/useWrite';
import {files} from '@/platform/files';
import {downloadFile} from './downloadFile';

export const EActionType = {
  PDF: 'pdf',
  XLSX: 'xlsx',
  /** Hands a PDF to the share sheet. */
  SHARE: 'shared',
} as const;
export type EActionType = (typeof EActionType)[keyof typeof EActionType];

interface ReportOptions {
  /** Has the back end write the file. */
  generate: (action: EActionType) => Promise<{filePath?: string}>;
  getFileName: (extension: 'pdf' | 'xlsx') => string;
  successToast: string;
  failureToast: string;
  /** Takes the next press only once the file is on the device, not as soon as it is written. */
  isBusyUntilSaved?: boolean;
  /** Milliseconds between saving and opening it. */
  openingDelay?: number;
}

const handOver = (path: string, filename: string, action: EActionType): Promise<unknown> =>
  action === EActionType.SHARE ? shareContent({url: `file://${path}`, filename}) : files.open(path);

/** Saves a report on the device, then opens or shares it. Leaving the screen stops nothing of it. */
export function useReport({
  generate,
  getFileName,
  successToast,
  failureToast,
  isBusyUntilSaved = false,
  openingDelay = 0,
}: ReportOptions) {
  const [action, setAction] = useState<EActionType>();
  const {showToast} = useToastStore.getState();

  const save = async (fileUrl: string | undefined, wanted: EActionType) => {
    try {
      if (!fileUrl) throw new Error('The report has no address');
      const filename = getFileName(wanted === EActionType.XLSX ? 'xlsx' : 'pdf');
      const {localFilePath} = await downloadFile({fileUrl, filename});
      showToast({type: ToastType.success, title: successToast});
      const delay = wanted === EActionType.SHARE ? 0 : openingDelay;
      // The file is there, even where no app can open it.
      setTimeout(() => handOver(localFilePath, filename, wanted).catch(() => {}), delay);
      return true;
    } catch {
      showToast({type: ToastType.danger, title: failureToast});
      return false;
    }
  };

  const {write: makeReport, isWriting} = useWrite({
    async run(wanted: EActionType) {
      setAction(wanted);
      const {filePath} = await generate(wanted);
      const saved = save(filePath, wanted);
      return isBusyUntilSaved ? saved : undefined;
    },
    refreshes: 'nothing',
    failureToast,
  });

  return {makeReport, runningAction: isWriting ? action : undefined};
}

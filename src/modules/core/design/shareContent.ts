import {t} from 'i18next';
import {fileSharing} from '@/platform/fileSharing';
import type {ShareRequest, ShareResult} from '@/platform/fileSharing/types';
import {notices} from '@/platform/notices';

/** Part of the message with which the share sheet reports that the user closed it. */
const NOT_SHARE_ERROR = 'User did not share';

/** Opens the share sheet, or says what was done in its place. Closing it without sharing is a result too, no failure. */
export async function shareContent(request: ShareRequest): Promise<ShareResult> {
  try {
    const result = await fileSharing.share(request);
    if (result.instead) notices.show(t(`commons.sharedInstead.${result.instead}`), {length: 'LONG'});
    return result;
  } catch (error) {
    if (!(error as Error | undefined)?.message?.includes(NOT_SHARE_ERROR)) throw error;
    return {success: false, dismissedAction: true, message: 'User cancelled sharing'};
  }
}

import {useRef, useState} from 'react';
import type {View} from 'react-native';
import {receiptDownloadedEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {shareContent} from '@/modules/core/design/shareContent';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {viewCapture} from '@/platform/viewCapture';

/** Phones lay the picture out, its logo included, only once it is displayed. */
const LAYOUT_MS = 500;

interface ShareReceipt {
  shareMessage: string;
  onShareSuccessCallback: () => void;
}

/** Shows the picture for a moment outside the screen, captures it and opens the share sheet with it. */
export function useShareReceipt({shareMessage, onShareSuccessCallback}: ShareReceipt) {
  const viewSnapshotRef = useRef<View>(null);
  const [showReceiptView, setShowReceiptView] = useState(false);
  const {onePress, isBusy} = useOnePress();

  const capture = async () => {
    setShowReceiptView(true);
    await new Promise((resolve) => setTimeout(resolve, LAYOUT_MS));
    const url = await viewCapture.capture(viewSnapshotRef).catch(() => undefined);
    setShowReceiptView(false);
    return url;
  };

  const share = async () => {
    const url = await capture();
    if (!url) return;
    const {success} = await shareContent({
      subject: shareMessage,
      title: shareMessage,
      message: shareMessage,
      url,
      filename: `${shareMessage}.png`,
    });
    if (!success) return;
    onShareSuccessCallback();
    receiptDownloadedEvent();
  };

  const shareReceipt = () => void onePress(() => share().catch(() => {}));

  return {shareReceipt, isSharing: isBusy, viewSnapshotRef, showReceiptView};
}

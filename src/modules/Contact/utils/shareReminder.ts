import type {RefObject} from 'react';
import type {View} from 'react-native';
import {shareContent} from '@/modules/core/design/shareContent';
import {viewCapture} from '@/platform/viewCapture';

interface Reminder {
  /** What the client gets as a picture. */
  card: RefObject<View | null>;
  subject: string;
  message: string;
  storeName?: string;
}

export const shareReminder = ({card, subject, message, storeName}: Reminder) =>
  shareContent({
    subject,
    title: subject,
    url: viewCapture.capture(card),
    message,
    filename: `${storeName || 'tallimo-app'}-${Math.floor(Date.now() / 1000)}`,
  });

import {TopAlert} from 'native-ui-kit';
import type {Ref} from 'react';
import type {View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {MessageReminder, type MessageReminderProps} from './MessageReminder';
import {ReminderCard, type ReminderCardProps} from './ReminderCard';

interface SummaryReminderProps {
  /** Of the card, which is sent as a picture. */
  viewShotRef: Ref<View>;
  contactName: string;
  contactPhone: string;
  sums: ReminderCardProps['sums'];
  /** How many debts there are since when. */
  alertMessage?: string;
  messageValues: MessageReminderProps['values'];
}

/** What the client is going to get, and what the store should know of it. */
export function SummaryReminder({
  viewShotRef,
  contactName,
  contactPhone,
  sums,
  alertMessage,
  messageValues,
}: SummaryReminderProps) {
  return (
    <>
      <ReminderCard
        ref={viewShotRef}
        contactName={contactName}
        contactPhone={contactPhone}
        sums={sums}
        pending={messageValues.amount}
      />
      {alertMessage && <TopAlert withBorder type="info" text={alertMessage} />}
      <Divider height={1} />
      <MessageReminder values={messageValues} />
    </>
  );
}

export interface OutsideApps {
  /** Opens the SMS composer with the message written; rejects when there is none. */
  composeSms(sms: {phone: string; message: string}): Promise<void>;
  /** Opens a chat with a phone number, a given text written; rejects when it can't be opened. */
  openChat(chat: {phone: string; text?: string}): Promise<void>;
}

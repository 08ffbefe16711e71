/*
 * Passes each message to messageHandler, then shows those with a body in the popup. The caller
 * must give the returned ref to a mounted PushPopup, or nothing is shown.
 */
import {useEffect, useRef} from 'react';
import {messageHandler} from '@/modules/Alerts/alertMessages';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {links} from '@/platform/links';
import {pushMessages} from '@/platform/pushMessages';
import type {PushPopupHandle} from './PushPopup';

/** Takes the push messages that arrive while the app is in front: the system shows none of them. */
export function useNotification() {
  const popup = useRef<PushPopupHandle>(null);

  useEffect(
    () =>
      pushMessages.onReceived((message) => {
        messageHandler(message);
        const {notification, data} = message;
        if (!notification?.body) return;
        popup.current?.show({
          title: notification.title,
          body: notification.body,
          // Without a link, a tap just closes the popup.
          onPress: () => openLink(data?.deeplink),
        });
      }),
    [],
  );

  return {popup};
}

function openLink(link?: string) {
  if (!link) return;
  if (link.includes('shop/shopOrder/')) {
    new EventBuilder()
      .name('shop_order_notification_opened')
      .operator('AmplitudeEvents')
      .operator('BrazeEvents')
      .addOperator()
      .build();
  }
  // A link that can't be opened is ignored rather than left as an unhandled rejection.
  links.open(link).catch(() => {});
}

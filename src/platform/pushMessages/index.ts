import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  unregisterForNotificationsAsync,
  type Notification,
} from 'expo-notifications';
import {Platform} from 'react-native';
import {toPermissionAnswer} from '../permissions/toPermissionAnswer';
import type {PushMessage, PushMessages} from './types';

const launchNotification = getLastNotificationResponse()?.notification;

function toMessage({request: {content, trigger}}: Notification): PushMessage {
  const {title, body, data} = content;
  // On iPhones `data` holds only the member "body" of what was sent.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    notification: {title: title ?? undefined, body: body ?? undefined},
    data: (payload ?? data) as PushMessage['data'],
  };
}

const getToken = async () => String((await getDevicePushTokenAsync()).data);

export const pushMessages: PushMessages = {
  async requestPermission() {
    const answer = await requestPermissionsAsync({ios: {allowAlert: true, allowBadge: true, allowSound: true}});
    const isQuiet = answer.ios?.status === IosAuthorizationStatus.PROVISIONAL;
    return isQuiet ? 'limited' : toPermissionAnswer(answer);
  },
  getToken,
  getAppleToken: async () => (Platform.OS === 'ios' ? getToken() : null),
  deleteToken: () => unregisterForNotificationsAsync(),
  getLaunchMessage: async () => (launchNotification ? toMessage(launchNotification) : null),
  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener(({notification}) => {
      // The system reports the tap that launched the app here as well.
      if (notification.request.identifier === launchNotification?.request.identifier) return;
      listener(toMessage(notification));
    });
    return () => subscription.remove();
  },
  onReceived(listener) {
    const subscription = addNotificationReceivedListener((notification) => listener(toMessage(notification)));
    return () => subscription.remove();
  },
};

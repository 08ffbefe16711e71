import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  unregisterForNotificationsAsync,
  type Notification,
} from 'expo-notifications';
import {Platform} from 'react-native';
import {connectivity} from '../connectivity';
import {keyValueStorage} from '../keyValueStorage';
import {toPermissionAnswer} from '../permissions/toPermissionAnswer';
import type {PushMessage, PushMessages} from './types';

const launchNotification = getLastNotificationResponse()?.notification;
let isLaunchMessageRead = false;

function toMessage({request: {content, trigger}}: Notification): PushMessage {
  const {title, body, data} = content;
  // On iPhones `data` holds only the member "body" of what was sent.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    notification: {title: title ?? undefined, body: body ?? undefined},
    data: (payload ?? data) as PushMessage['data'],
  };
}

/** Messages that name no channel arrive in this one: it is the default in `app.config.ts`. */
const CHANNEL = 'messages';

/** Set while the device may still get the messages of somebody who has signed out. */
const LEFT_TOKEN_KEY = 'platform:leftPushToken';

let deletion: Promise<void> | undefined;

/** One at a time: a late second one would take away the next user's token. */
function deleteToken() {
  deletion ??= (async () => {
    await keyValueStorage.setItem(LEFT_TOKEN_KEY, 'true');
    await unregisterForNotificationsAsync();
    await keyValueStorage.removeItem(LEFT_TOKEN_KEY);
  })().finally(() => {
    deletion = undefined;
  });
  return deletion;
}

async function deleteLeftToken() {
  if (await keyValueStorage.getItem(LEFT_TOKEN_KEY)) await deleteToken();
}

// Android can't delete a token without a connection.
connectivity.addListener((isConnected) => {
  if (isConnected) deleteLeftToken().catch(() => {});
});

async function getToken() {
  await deleteLeftToken();
  return String((await getDevicePushTokenAsync()).data);
}

export const pushMessages: PushMessages = {
  async requestPermission(channelName) {
    // Android asks the user only once there is a channel.
    await setNotificationChannelAsync(CHANNEL, {name: channelName, importance: AndroidImportance.HIGH});
    const answer = await requestPermissionsAsync({ios: {allowAlert: true, allowBadge: true, allowSound: true}});
    const isQuiet = answer.ios?.status === IosAuthorizationStatus.PROVISIONAL;
    return isQuiet ? 'limited' : toPermissionAnswer(answer);
  },
  getToken,
  getAppleToken: async () => (Platform.OS === 'ios' ? getToken() : null),
  deleteToken,
  async getLaunchMessage() {
    // Android can build the app's window anew in the same process, for example when the letters get another size.
    if (!launchNotification || isLaunchMessageRead) return null;
    isLaunchMessageRead = true;
    return toMessage(launchNotification);
  },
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

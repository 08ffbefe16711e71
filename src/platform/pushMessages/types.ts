import type {PermissionAnswer} from '../permissions/types';

export interface PushMessage {
  notification?: {title?: string; body?: string};
  data?: Record<string, string>;
}

export interface PushMessages {
  /** Asks for alerts, badges and sounds. Android lists the app's messages under `channelName` in its settings. */
  requestPermission(channelName: string): Promise<PermissionAnswer>;
  /** The device's address at the push service; null when it has none. */
  getToken(): Promise<string | null>;
  /** Apple's own token for the device; null elsewhere. */
  getAppleToken(): Promise<string | null>;
  /** No more messages for this device until the next `getToken`. One that fails is made up for later. */
  deleteToken(): Promise<void>;
  /** The message whose tap launched the app. */
  getLaunchMessage(): Promise<PushMessage | null>;
  /** A message tapped while the app was in the background. Returns the listener's removal. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** A message that arrives while the app is in front: the system shows nothing then. Returns the listener's removal. */
  onReceived(listener: (message: PushMessage) => void): () => void;
}

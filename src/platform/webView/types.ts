import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface WebViewHandle {
  goBack(): void;
}

export interface WebViewState {
  canGoBack: boolean;
  loading: boolean;
  url: string;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** Names the frame in a browser, in place of the page's host. */
  title?: string;
  /** Sent with the first request only. */
  headers?: Record<string, string>;
  scriptBeforeContent?: string;
  scriptAfterLoad?: string;
  /**
   * A browser lets no app write headers, cookies or scripts into a page of another host. There the page posts
   * "tallimo:ready" to the window around it and gets {type: "tallimo:values", values} as JSON text: these and the
   * cookies set for its address.
   */
  handedOver?: Record<string, string>;
  /** Hosts the page may go to, such as "app.tallimo.example"; without a list, any. Other links open outside the app. */
  allowedHosts?: string[];
  /** Percent; 100 ignores the phone's font size. */
  textZoom?: number;
  /** `pageAddress` is the page that sent the text. */
  onMessage?: (message: {text: string; pageAddress: string}) => void;
  onStateChange?: (state: WebViewState) => void;
  onLoad?: () => void;
  onFailure?: (failure: {description: string; code: number; domain?: string}) => void;
  /** The system has ended the page twice in a row, so it is not drawn again by itself. */
  onGone?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

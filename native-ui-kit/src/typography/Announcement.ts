import type {ViewProps} from 'react-native';

export interface Announcement {
  /** Heard at once, and also when a page opens at the same moment, as with toasts. */
  isUrgent?: boolean;
}

/** They belong to the element that shows the text. */
export type LiveProps = Pick<ViewProps, 'role' | 'aria-live' | 'accessibilityLiveRegion'>;

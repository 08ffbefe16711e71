import type {ViewProps} from 'react-native';

export interface Announcement {
  /** Heard at once, and also when a page opens at the same moment, as with toasts. */
  isUrgent?: boolean;
  /** Silent about what is there at first, for what changes under the user's hands, such as a sum. */
  onlyChanges?: boolean;
}

/** They belong to the element that shows the text. */
export type LiveProps = Pick<ViewProps, 'role' | 'aria-live' | 'accessibilityLiveRegion' | 'collapsable'>;

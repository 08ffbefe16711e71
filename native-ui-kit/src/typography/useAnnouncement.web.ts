/*
 * Picks ARIA live props; without text there are none, unless `onlyChanges` needs the region there
 * beforehand.
 */
import type {Announcement, LiveProps} from './Announcement';

/** Browsers watch the element by themselves. */
export function useAnnouncement(
  text: string | undefined,
  {isUrgent = false, onlyChanges = false}: Announcement = {},
): LiveProps {
  if (!text && !onlyChanges) return {};
  return isUrgent ? {role: 'alert'} : {'aria-live': 'polite'};
}

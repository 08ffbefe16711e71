import type {Announcement} from './Announcement';
import {Typography, type TypographyProps} from './Typography';
import {useAnnouncement} from './useAnnouncement';

interface SpokenTextProps extends TypographyProps, Announcement {
  children: string;
}

/** A text that screen readers say when it appears and when it changes, such as what is wrong with a field. */
export const SpokenText = ({isUrgent, onlyChanges, children, ...textProps}: SpokenTextProps) => (
  <Typography {...useAnnouncement(children, {isUrgent, onlyChanges})} {...textProps}>
    {children}
  </Typography>
);

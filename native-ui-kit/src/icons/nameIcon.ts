/*
 * Finds a spoken label for a button that shows only an icon, by searching the lists below for the
 * icon's name and handing the key of its list to getSpokenLabel.
 */
import {getSpokenLabel, type SpokenLabel} from '../typography/spokenLabels';
import type {IconName} from './Icon';

/**
 * An icon belongs in one list only: the search stops at the first match, so a second entry further
 * down would have no effect.
 */
const ICONS: Partial<Record<SpokenLabel, IconName[]>> = {
  add: ['AddCircleIcon', 'AdditionIcon', 'PlusCircleIcon', 'RoundedAdd'],
  back: ['ArrowBack', 'ArrowBackV2', 'BackArrowIcon', 'BackIcon', 'ChevronLeftIcon'],
  chooseDate: ['CalendarIcon', 'Date'],
  close: ['CloseCircle', 'CloseIcon', 'CloseIconBordered', 'RoundedCloseIcon'],
  download: ['DownloadIcon'],
  edit: ['EditIcon', 'PencilEditIcon', 'PencilEditUnderlineIcon', 'PencilIcon', 'WhiteEditIcon'],
  filter: ['FiltersIcon'],
  help: ['HelpIcon'],
  information: ['Info', 'InfoIcon', 'ItalicInfoIcon'],
  more: ['More'],
  next: ['ArrowRight', 'ChevronRightIcon'],
  notifications: ['Bell'],
  print: ['PrinterIcon'],
  remove: ['Garbage', 'TrashCanIcon'],
  scan: ['ScannerIcon'],
  search: ['SearchIcon'],
  sort: ['SortingIcon'],
};

/** What a button that shows only this icon usually does, for callers that give it no name of their own. */
export function nameIcon(icon?: IconName) {
  // Without a match, or without an icon, the empty array leaves `label` undefined and the function
  // returns undefined.
  const [label] = Object.entries(ICONS).find(([, names]) => names.some((name) => name === icon)) ?? [];
  return label && getSpokenLabel(label as SpokenLabel);
}

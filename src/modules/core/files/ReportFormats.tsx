import {resPx} from 'native-ui-kit';
import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import {IconButton} from '@/modules/core/design/IconButton';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {EActionType} from './useReport';

const ShareIcon = drawIcon(
  'M15 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0M15 19a3 3 0 1 0 6 0 3 3 0 1 0-6 0M8.6 13.5l6.8 4M15.4 6.5l-6.8 4',
);

const EDGE = resPx(24);

const rows = [
  {action: EActionType.PDF, icon: (color: string) => <AppIcon name="pdf" color={color} />},
  {action: EActionType.XLSX, icon: (color: string) => <AppIcon name="excel" color={color} />},
  {action: EActionType.SHARE, icon: (color: string) => <ShareIcon width={EDGE} height={EDGE} color={color} />},
];

interface ReportFormatsProps {
  titles: Record<EActionType, string>;
  /** Its row shows a spinner, and none takes a press. */
  runningAction?: EActionType;
  onPress: (action: EActionType) => void;
}

/** The rows of a sheet from which a report is had. */
export function ReportFormats({titles, runningAction, onPress}: ReportFormatsProps) {
  return rows.map(({action, icon}) => (
    <IconButton
      key={action}
      icon={icon}
      title={titles[action]}
      disabled={runningAction !== undefined}
      loading={runningAction === action}
      onPress={() => onPress(action)}
    />
  ));
}

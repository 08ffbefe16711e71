import {Text} from '../../components/foundations/Text';
import {formatTime} from '../../utils/formatTime';

export const EntryDate = ({label, date}: {label: string; date: string}) => (
  <Text.Sm wrap color="neutrals.800">
    {label}: {formatTime(date, 'd MMM h:mm a')}
  </Text.Sm>
);

/*
 * Writes a label and its amount as one centred line, with the amount in bold, green for payments
 * and red otherwise.
 */
import {Typography, useTheme} from 'native-ui-kit';

interface DetailItemProps {
  text: string;
  value?: string;
  isIncome?: boolean;
}

export function DetailItem({text, value, isIncome = false}: DetailItemProps) {
  const {danger, success} = useTheme().theme.colors.semantic;
  // An undefined or empty value removes the whole line, label included.
  if (!value) return null;

  return (
    <Typography textStyle={{textAlign: 'center'}}>
      {`${text}: `}
      <Typography fontWeight="800" color={isIncome ? success.success_600 : danger.danger_500}>
        {value}
      </Typography>
    </Typography>
  );
}

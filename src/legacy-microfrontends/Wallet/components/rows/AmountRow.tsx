import {Row} from '../foundations/Box';
import {Text, type TextProps} from '../foundations/Text';
import {spacing} from '../foundations/tokens';

interface AmountRowProps {
  label: string;
  amount?: string | number;
  labelProps?: TextProps;
  amountProps?: TextProps;
}

/** A line of a bill: what for, and how much at the end of the row. */
export function AmountRow({label, amount, labelProps, amountProps}: AmountRowProps) {
  return (
    <Row align="center" justify="space-between" padding="2px 0" style={{gap: spacing.xs}}>
      <Text.Sm wrap color="neutrals.800" {...labelProps}>
        {label}
      </Text.Sm>
      <Text.Sm bold lines={1} color="neutrals.800" {...amountProps}>
        {amount}
      </Text.Sm>
    </Row>
  );
}

import {Row} from '../foundations/Box';
import {Text, type TextProps} from '../foundations/Text';
import {spacing} from '../foundations/tokens';

interface AmountRowProps {
  label: string;
  amount?: string | number;
  /** For the sum that the others lead to. */
  isStrong?: boolean;
  labelProps?: TextProps;
  amountProps?: TextProps;
}

/** A line of a bill: what for, and how much at the end of the row. */
export function AmountRow({label, amount, isStrong = false, labelProps, amountProps}: AmountRowProps) {
  return (
    <Row align="center" justify="space-between" padding="2px 0" style={{gap: spacing.xs}}>
      <Text.Sm wrap color="neutrals.800" {...labelProps}>
        {label}
      </Text.Sm>
      <Text.Sm
        bold
        lines={1}
        size={isStrong ? 'm' : 'sm'}
        color={isStrong ? 'neutrals.900' : 'neutrals.800'}
        {...amountProps}
      >
        {amount}
      </Text.Sm>
    </Row>
  );
}

import {resPx, useTheme} from 'native-ui-kit/theme';
import type {ComponentProps} from 'react';
import {RoundedButton} from '@/modules/core/design/legacy/RoundedButton';

type AlertButtonProps = Pick<
  ComponentProps<typeof RoundedButton>,
  'title' | 'loading' | 'accessibilityLabel' | 'testID' | 'onPress'
>;

/** The one thing to do about an alert. */
export function AlertButton(props: AlertButtonProps) {
  const {colors, spacing} = useTheme().theme;

  return (
    <RoundedButton
      {...props}
      color={colors.semantic.success.success_500}
      height={resPx(48)}
      textfontWeight="bold"
      baseContainer={{marginTop: spacing.s}}
    />
  );
}

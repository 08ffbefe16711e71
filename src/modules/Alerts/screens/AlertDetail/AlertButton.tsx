import {Loader, resPx, useTheme} from 'native-ui-kit';
import type {ComponentProps} from 'react';
import {RoundedButton} from '@/modules/core/design/legacy/RoundedButton';

interface AlertButtonProps extends Pick<
  ComponentProps<typeof RoundedButton>,
  'title' | 'accessibilityLabel' | 'testID' | 'onPress'
> {
  isBusy?: boolean;
}

/** The one thing to do about an alert. */
export function AlertButton({isBusy, ...props}: AlertButtonProps) {
  const {colors, spacing} = useTheme().theme;
  // A button that is switched off would lose the focus, and the sheet no longer close by key.
  const icon = isBusy && <Loader size="m" color={colors.neutrals.white} loaderStyles={{marginRight: spacing.xs}} />;

  return (
    <RoundedButton
      {...props}
      icon={icon}
      color={colors.semantic.success.success_500}
      height={resPx(48)}
      textfontWeight="bold"
      baseContainer={{marginTop: spacing.s}}
    />
  );
}

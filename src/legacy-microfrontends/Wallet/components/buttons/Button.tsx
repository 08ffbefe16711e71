/*
 * Draws a touchable with a label and optional icons, or an activity indicator in their place. The
 * state is first reduced to one hierarchy, which gives the colours and border, while the size
 * gives the text, icon and gap. Both meet in `computePadding`, since the padding depends on the
 * border too.
 */
import type {ReactNode} from 'react';
import {Box} from '../foundations/Box';
import {isComponent, pick} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import type {IconComponent} from '../icons/drawIcon';
import {buttonStyles, inferInternalHierarchy, type ButtonHierarchy} from './buttonStyles';
import {renderButtonContent} from './renderButtonContent';

export interface ButtonProps extends TouchableProps {
  children?: ReactNode;
  size?: keyof typeof buttonStyles.sizes;
  hierarchy?: ButtonHierarchy;
  /** As wide as its parent. */
  full?: boolean;
  /**
   * Swaps the content for the indicator and blocks presses.
   */
  loading?: boolean;
  StartIcon?: IconComponent;
  EndIcon?: IconComponent;
}

export function Button({
  children,
  size,
  hierarchy,
  full = false,
  loading = false,
  disabled = false,
  StartIcon,
  EndIcon,
  ...touchableProps
}: ButtonProps) {
  const internalHierarchy = inferInternalHierarchy({hierarchy, loading, disabled});
  const sizeStyle = pick(buttonStyles.sizes, size, 'md');
  // The hierarchy has been narrowed to a name in the table, so this lookup needs no fallback,
  // unlike the size above.
  const {border, iconColor, textColor, buttonColor} = buttonStyles.hierarchies[internalHierarchy];

  const renderIcon = (Icon: IconComponent) => <Icon fill={iconColor} width={sizeStyle.icon} height={sizeStyle.icon} />;

  // A string label is also set as the accessible name, so the button keeps it while the indicator
  // replaces the text. `touchableProps` comes last and can override what stands before it.
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      row
      align="center"
      justify="center"
      radius="m"
      width={full ? '100%' : undefined}
      padding={sizeStyle.computePadding(internalHierarchy)}
      border={border}
      rawBackground={buttonColor}
      activeOpacity={0.5}
      disabled={loading || disabled}
      {...touchableProps}
    >
      {renderButtonContent({active: loading, color: iconColor, size: sizeStyle.loading}, () => (
        <>
          {isComponent(StartIcon) && <Box margin={{right: sizeStyle.gap}}>{renderIcon(StartIcon)}</Box>}
          <Text bold wrap expand={full} align="center" size={sizeStyle.text} rawColor={textColor}>
            {children}
          </Text>
          {isComponent(EndIcon) && <Box margin={{left: sizeStyle.gap}}>{renderIcon(EndIcon)}</Box>}
        </>
      ))}
    </Touchable>
  );
}

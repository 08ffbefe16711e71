/*
 * Draws a round icon with a caption below it, both inside one touchable, so a press on either
 * counts. The state is reduced to one hierarchy, as for the plain button, but the colours come
 * from the icon button's own table. While loading, the indicator takes the icon's place inside the
 * circle and the caption stays.
 */
import type {ReactNode} from 'react';
import {Box} from '../foundations/Box';
import {isComponent} from '../foundations/serverValues';
import {Text, type TextProps} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import type {IconComponent} from '../icons/drawIcon';
import {iconButtonStyles, inferInternalHierarchy, type ButtonHierarchy} from './buttonStyles';
import {renderButtonContent} from './renderButtonContent';

export interface IconButtonProps extends TouchableProps {
  Icon: IconComponent;
  /** The caption under the circle. */
  children?: ReactNode;
  hierarchy?: ButtonHierarchy;
  loading?: boolean;
  /** Puts a red dot on the circle. */
  alertIndicator?: boolean;
  /**
   * Spread after the caption's own settings, so it can change its size or colour.
   */
  textProps?: TextProps;
}

export function IconButton({
  Icon,
  children,
  hierarchy,
  loading = false,
  disabled = false,
  alertIndicator = false,
  textProps,
  ...touchableProps
}: IconButtonProps) {
  const internalHierarchy = inferInternalHierarchy({hierarchy, loading, disabled});
  // There is no size property here; the table holds the same measures under its three names.
  const sizeStyle = iconButtonStyles.sizes.md;
  const {border, iconColor, textColor, buttonColor} = iconButtonStyles.hierarchies[internalHierarchy];

  // The circle and the dot share an inner box without the caption, so the dot's offsets are
  // measured from the circle. The dot comes after the circle to be drawn over it, and its right
  // offset of -10 moves it outwards past the edge.
  return (
    <Touchable
      accessibilityRole="button"
      aria-busy={loading}
      align="center"
      activeOpacity={0.5}
      disabled={loading || disabled}
      {...touchableProps}
    >
      <Box>
        <Box
          radius={1000}
          padding={sizeStyle.computePadding(internalHierarchy)}
          border={border}
          rawBackground={buttonColor}
        >
          {renderButtonContent(
            {active: loading, color: iconColor, size: sizeStyle.loading},
            () => isComponent(Icon) && <Icon fill={iconColor} width={sizeStyle.icon} height={sizeStyle.icon} />,
          )}
        </Box>
        {alertIndicator && (
          <Box
            width="xs"
            height="xs"
            radius={1000}
            background="semantic.danger.500"
            style={{position: 'absolute', top: 0, right: -10}}
          />
        )}
      </Box>
      <Text bold wrap align="center" size={sizeStyle.text} rawColor={textColor} {...textProps}>
        {children}
      </Text>
    </Touchable>
  );
}

/*
 * Draws a label in a coloured pill, with an optional icon before it and an optional cross after
 * it. Hierarchy and colour together choose one set of colours for the fill, icon, text and cross,
 * and the size chooses their measures.
 */
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {Box, type BoxProps} from '../foundations/Box';
import {isComponent, pick} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable} from '../foundations/Touchable';
import type {IconComponent} from '../icons/drawIcon';
import {Close} from '../icons/Interface';
import {tagColors, tagSizes, tagStyles} from './tagStyles';

interface TagProps extends BoxProps {
  size?: keyof typeof tagSizes;
  /** A strong fill, or a light tint. */
  hierarchy?: keyof typeof tagColors;
  color: keyof (typeof tagColors)['primary'];
  Icon?: IconComponent;
  /**
   * Its presence is what draws the cross, which has its own touch area.
   */
  onClose?: () => void;
}

/**
 * `style` is taken out of the rest so that it is added after `tagStyles` instead of replacing
 * them.
 */
export function Tag({children, size, hierarchy, color, Icon, onClose, style, ...boxProps}: TagProps) {
  // The inner lookup picks the table, the outer one the colour in it: no hierarchy with red gives
  // `primary.red`.
  const look = pick(pick(tagColors, hierarchy, 'primary'), color, 'gray');
  const sizes = pick(tagSizes, size, 'md');
  const hasIcon = isComponent(Icon);

  return (
    <Box row radius="l" align="center" rawBackground={look.bg} {...boxProps} style={[tagStyles, style]}>
      {hasIcon && <Icon fill={look.icon} width={sizes.icon} height={sizes.icon} />}
      <Text
        bold
        sameHeight
        wrap
        lines={1}
        size={sizes.text}
        rawColor={look.text}
        margin={{left: hasIcon ? 'xxs' : 0, right: onClose ? 'xxs' : 0}}
      >
        {children}
      </Text>
      {onClose && (
        <Touchable
          aria-label={typeof children === 'string' ? `Quitar ${children}` : 'Quitar'}
          onPress={onClose}
          style={touchTarget(sizes.close)}
        >
          <Close fill={look.close} width={sizes.close} height={sizes.close} />
        </Touchable>
      )}
    </Box>
  );
}

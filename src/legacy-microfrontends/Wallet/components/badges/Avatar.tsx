/*
 * One private component draws the three kinds of badge, and the export is that component with a
 * preset wrapper for each kind attached. The size name is looked up twice, once for the circle and
 * once in the kind's own table for what goes inside. The colour name gives the circle's background
 * and the colour of an icon or letters.
 */
import type {ImageProps} from 'react-native';
import {Box, type BoxProps} from '../foundations/Box';
import {isComponent, pick} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import type {IconComponent} from '../icons/drawIcon';
import {Picture} from '../Picture';
import {
  avatarColors,
  avatarSizes,
  iconAvatarStyles,
  imageAvatarStyles,
  initialsAvatarStyles,
  type AvatarColor,
  type avatarStyles,
} from './avatarStyles';

interface ContentProps extends Omit<BoxProps, 'children'> {
  size?: keyof typeof avatarSizes;
  color?: AvatarColor;
  Icon?: IconComponent;
  source?: ImageProps['source'];
  /** The letters. */
  children?: string;
}

interface AvatarProps extends ContentProps {
  type: keyof typeof avatarStyles;
}

/** A round badge that holds an icon, a picture or a few letters. */
function RoundAvatar({type, size, color, Icon, source, children, ...boxProps}: AvatarProps) {
  const diameter = pick(avatarSizes, size, 'md');
  const look = pick(avatarColors, color, 'gray');

  const renderContent = () => {
    // Without a usable component the circle is still drawn, but empty.
    if (type === 'icon' && isComponent(Icon)) {
      const side = pick(iconAvatarStyles.sizes, size, 'md');
      return <Icon fill={look.color} width={side} height={side} />;
    }
    if (type === 'image') {
      // As wide as the circle itself, so a picture covers the background; a radius of the full
      // side is more than enough to round it.
      const side = pick(imageAvatarStyles.sizes, size, 'md');
      return <Picture source={source} resizeMode="cover" style={{width: side, height: side, borderRadius: side}} />;
    }
    if (type === 'initials') {
      return (
        <Text rawSize={pick(initialsAvatarStyles.sizes, size, 'md')} rawColor={look.color}>
          {children}
        </Text>
      );
    }
    return null;
  };

  // `boxProps` comes last, so a caller can replace the size, background or radius set here.
  return (
    <Box
      align="center"
      justify="center"
      width={diameter}
      height={diameter}
      background={look.backgroundColor}
      radius={1000}
      {...boxProps}
    >
      {renderContent()}
    </Box>
  );
}

/**
 * The caller's properties follow the presets, so a given colour wins over gray.
 */
export const Avatar = Object.assign(RoundAvatar, {
  Icon: (props: ContentProps) => <RoundAvatar type="icon" {...props} />,
  Image: (props: ContentProps) => <RoundAvatar type="image" color="gray" {...props} />,
  Initials: (props: ContentProps) => <RoundAvatar type="initials" color="gray" {...props} />,
});

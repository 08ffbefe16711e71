/*
 * Supplies the header, body and footer that fill a drawer. Each part is a Box with preset spacing,
 * and what the caller passes is spread after the presets, so it wins.
 */
import {resPx} from 'native-ui-kit';
import type {ImageProps} from 'react-native';
import {Box, type BoxProps} from '../foundations/Box';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Picture} from '../Picture';

/**
 * Using satisfies checks the values as BoxProps yet keeps the two keys literal, which is what the
 * header's type is derived from.
 */
const drawerHeaderStyles = {
  text: {align: 'flex-start', padding: {top: 'm', right: 'm', left: 'm', bottom: 'xs'}},
  illustration: {align: 'center', padding: {top: 'm', left: 'm', right: 'm'}},
} satisfies Record<string, BoxProps>;

const drawerIllustrationStyles = {width: resPx(80), height: resPx(80)};

interface DrawerHeaderProps extends BoxProps {
  type?: keyof typeof drawerHeaderStyles;
  title?: string;
  illustration?: ImageProps['source'];
}

/**
 * Without a known type the spread gets false and adds no preset. A padding from the caller
 * replaces the preset object whole, not side by side.
 */
function Header({type, title, illustration, children, ...boxProps}: DrawerHeaderProps) {
  return (
    <Box {...(isNameIn(drawerHeaderStyles, type) && drawerHeaderStyles[type])} {...boxProps}>
      {title && (
        // The margin keeps it clear of the close icon.
        <Text.L role="heading" wrap bold margin={{right: 'xxl'}}>
          {title}
        </Text.L>
      )}
      {illustration && <Picture source={illustration} style={drawerIllustrationStyles} />}
      {children}
    </Box>
  );
}

/**
 * Hangs both variants on the plain header, so one import gives all three forms.
 */
export const DrawerHeader = Object.assign(Header, {
  Text: (props: DrawerHeaderProps) => <Header type="text" {...props} />,
  Illustration: (props: DrawerHeaderProps) => <Header type="illustration" {...props} />,
});

export const DrawerBody = (props: BoxProps) => <Box {...props} />;

export const DrawerFooter = (props: BoxProps) => (
  <Box padding={{top: 'xs', left: 'm', right: 'm', bottom: 'm'}} {...props} />
);

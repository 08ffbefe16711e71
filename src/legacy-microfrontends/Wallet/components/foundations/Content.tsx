import {AboveKeyboard} from 'native-ui-kit/keyboard/AboveKeyboard';
import {StyleSheet} from 'react-native';
import {Box, type BoxProps} from './Box';

interface ContentProps extends BoxProps {
  /** Goes on with the colour of the top bar behind the first block. */
  lined?: boolean;
}

/** The white page under a top bar. */
export function Content({lined = false, children, ...boxProps}: ContentProps) {
  return (
    <AboveKeyboard style={styles.page}>
      <Box expand background="neutrals.white" {...boxProps}>
        {lined && <StyledBigLine />}
        {children}
      </Box>
    </AboveKeyboard>
  );
}

const StyledBigLine = () => (
  <Box background="primary.500" height="xxxl" style={{position: 'absolute', top: 0, left: 0, right: 0, zIndex: -1}} />
);

const styles = StyleSheet.create({page: {flex: 1}});

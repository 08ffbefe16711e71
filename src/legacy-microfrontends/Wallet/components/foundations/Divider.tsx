import {StyleSheet} from 'react-native';
import {Box, type BoxProps} from './Box';
import type {SpacingName} from './tokens';

interface DividerProps extends BoxProps {
  /** Free space on both sides of the line. */
  gap?: SpacingName | number;
  orientation?: 'horizontal' | 'vertical';
}

function Line({gap = 0, orientation, ...boxProps}: DividerProps) {
  const isHorizontal = orientation === 'horizontal';

  return (
    <Box
      width={isHorizontal ? '100%' : StyleSheet.hairlineWidth}
      height={isHorizontal ? StyleSheet.hairlineWidth : '100%'}
      margin={isHorizontal ? `${gap} 0` : `0 ${gap}`}
      background="neutrals.400"
      {...boxProps}
    />
  );
}

export const Divider = Object.assign(Line, {
  H: (props: DividerProps) => <Line orientation="horizontal" {...props} />,
  V: (props: DividerProps) => <Line orientation="vertical" {...props} />,
});

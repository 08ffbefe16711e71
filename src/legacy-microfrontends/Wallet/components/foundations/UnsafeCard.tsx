import {Box, type BoxProps} from './Box';

/** A framed white card. */
export function UnsafeCard(props: BoxProps) {
  return <Box radius="l" padding="sm m" border="2 solid neutrals.300" background="neutrals.white" {...props} />;
}

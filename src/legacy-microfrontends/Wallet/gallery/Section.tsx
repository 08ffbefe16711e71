/*
 * Frames one group of gallery samples: a bold title above its children, in a padded white box with
 * even gaps.
 */
import type {ReactNode} from 'react';
import {Box} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';

export function Section({title, children}: {title: string; children: ReactNode}) {
  return (
    <Box padding="m" margin={{bottom: 'xs'}} background="neutrals.white" style={{gap: 12}}>
      <Text.L bold>{title}</Text.L>
      {children}
    </Box>
  );
}

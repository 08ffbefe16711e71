import type {ReactNode} from 'react';
import {Box, Row} from '../../components/foundations/Box';
import {Text} from '../../components/foundations/Text';
import {spacing} from '../../components/foundations/tokens';

/** The first line of a detail card: which entry it is, and its tag. */
export function EntryTitle({children, tag}: {children: string; tag: ReactNode}) {
  return (
    <Row align="center" justify="space-between" style={{gap: spacing.xs}}>
      <Text wrap color="neutrals.800" style={{minWidth: 0}}>
        {children}
      </Text>
      <Box style={{flexShrink: 0}}>{tag}</Box>
    </Row>
  );
}

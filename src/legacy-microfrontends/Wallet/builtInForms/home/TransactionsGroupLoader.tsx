/*
 * Draws a placeholder of six bars in the place of a list that is still loading.
 */
import {repeat, SkeletonLoading, SkeletonRect} from 'native-ui-kit';
import {Box} from '../../components/foundations/Box';

/**
 * Grid positions, counted from 1. The length also sets the number of rows in the grid, so both
 * grow together.
 */
const ROWS = [1, 2, 3, 4, 5, 6];

export const TransactionsGroupLoader = () => (
  <Box expand background="neutrals.white" padding={{top: 'xs'}} testID="wallet-home-loading">
    <Box height={500}>
      <SkeletonLoading rows={repeat(56, ROWS.length, 4)} columns={['1fr']}>
        {ROWS.map((row) => (
          <SkeletonRect key={row} row={row} column={1} />
        ))}
      </SkeletonLoading>
    </Box>
  </Box>
);

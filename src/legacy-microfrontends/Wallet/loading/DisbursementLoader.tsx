import {gap, repeat, resPx, SkeletonLoading, SkeletonRect} from 'native-ui-kit';
import {Box} from '../components/foundations/Box';
import {Content} from '../components/foundations/Content';

/** Stands in for a payout: its sums, and below them what it pays. */
export function DisbursementLoader() {
  return (
    <Content lined padding="0 m">
      <Box style={{height: 500}} testID="wallet-disbursement-detail-loading">
        <SkeletonLoading rows={[180, gap(24), 18, gap(8), ...repeat(56, 3, 4)]} columns={['1fr']}>
          <SkeletonRect row={1} column={1} rx={resPx(24)} />
          <SkeletonRect row={2} column={1} width={140} />
          <SkeletonRect row={3} column={1} />
          <SkeletonRect row={4} column={1} />
          <SkeletonRect row={5} column={1} />
        </SkeletonLoading>
      </Box>
    </Content>
  );
}

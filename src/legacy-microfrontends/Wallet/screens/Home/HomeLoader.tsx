import {gap, repeat, resPx, SkeletonLoading, SkeletonRect} from 'native-ui-kit';
import {Box} from '../../components/foundations/Box';
import {Content} from '../../components/foundations/Content';

const ENTRIES = [3, 4, 5, 6, 7];

export function HomeLoader() {
  return (
    <Content lined padding="0 m">
      <Box style={{height: 550}} testID="wallet-home-loading">
        <SkeletonLoading rows={[180, gap(24), 18, gap(8), ...repeat(56, ENTRIES.length, 4)]} columns={['1fr']}>
          <SkeletonRect row={1} column={1} rx={resPx(24)} />
          {ENTRIES.map((row) => (
            <SkeletonRect key={row} row={row} column={1} />
          ))}
        </SkeletonLoading>
      </Box>
    </Content>
  );
}

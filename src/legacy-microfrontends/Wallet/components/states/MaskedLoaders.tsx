import {repeat, SkeletonLoading, SkeletonRect} from 'native-ui-kit';

/** Stands in for the card of a bank account. */
export const MaskedLoaderBankInformation = () => (
  <SkeletonLoading rows={[100]} columns={['1fr']}>
    <SkeletonRect row={1} column={1} rx={5} />
  </SkeletonLoading>
);

const PAYOUT_ROWS = [1, 2, 3, 4];

/** Stands in for the list of payouts. */
export const MaskedLoaderConsignmentHistory = () => (
  <SkeletonLoading rows={repeat(56, PAYOUT_ROWS.length, 4)} columns={['1fr']}>
    {PAYOUT_ROWS.map((row) => (
      <SkeletonRect key={row} row={row} column={1} rx={5} />
    ))}
  </SkeletonLoading>
);

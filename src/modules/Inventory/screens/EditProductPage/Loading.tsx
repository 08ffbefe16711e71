import {LoadingBlock, PageLoading} from '@/modules/Inventory/components/PageLoading';

/** Stands in place of a product's form until its data is there. */
export const Loading = ({testID = 'product-loading'}: {testID?: string}) => (
  <PageLoading bars={[48, 48, 48, 48, 48, 64, 112]} testID={testID}>
    <LoadingBlock width={120} height={120} />
  </PageLoading>
);

import {ListLoading} from '@/modules/core/design/states/ListLoading';

/** Stands in place of debts and payments until they are there. */
export const Loading = ({testID}: {testID?: string}) => <ListLoading rowHeight={72} testID={testID} />;

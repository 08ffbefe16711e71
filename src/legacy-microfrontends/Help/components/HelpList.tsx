import type {UseQueryResult} from '@tanstack/react-query';
import type {ReactNode} from 'react';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';

interface HelpListProps<Item> {
  list: UseQueryResult<Item[]>;
  children: (items: Item[]) => ReactNode;
}

/** What a list of the help center shows while it loads, once it is there and when it can't be had. */
export function HelpList<Item>({list: {data, isFetching, refetch}, children}: HelpListProps<Item>) {
  if (isFetching) return <LoadingSpinner />;
  return data ? children(data) : <LoadStatus isError refetch={refetch} withPadding={false} />;
}

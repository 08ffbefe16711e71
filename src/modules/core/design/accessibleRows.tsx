import type {FlatListProps} from 'react-native';

interface Rows {
  count: number;
  /** Their height is known. */
  isEven?: boolean;
}

/** How a list tells assistive technology of its rows. */
export const accessibleRows = ({count}: Rows): Partial<FlatListProps<any>> => ({role: count > 0 ? 'list' : undefined});

import {useTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {LoadingBlock, PageLoading} from '@/modules/Inventory/components/PageLoading';

interface LoadingProps {
  testID?: string;
}

/**
 * Six rows of height 72, shared by both placeholders.
 */
const ROWS = Array.from({length: 6}, () => 72);

/** Stands in place of a shop's inventory until its first products are there. */
export const Loading = ({testID = 'inventory-loading'}: LoadingProps) => (
  <PageLoading bars={ROWS} testID={testID}>
    <Row>
      <LoadingBlock width={42} height={42} />
      <View style={{flex: 1}}>
        <LoadingBlock height={42} />
      </View>
    </Row>
    <LoadingBlock height={80} />
    <Chips widths={[40, 40, 150, 90]} />
  </PageLoading>
);

/** The same for a restaurant, which counts no stock. */
export const RestaurantInventoryLoading = ({testID = 'inventory-loading'}: LoadingProps) => (
  <PageLoading bars={ROWS} buttons={[48, 48]} testID={testID}>
    <Chips widths={[40, 150, 90]} />
  </PageLoading>
);

/**
 * The widths are fixed lists that never reorder, so the index will do as a key.
 */
const Chips = ({widths}: {widths: number[]}) => (
  <Row>
    {widths.map((width, index) => (
      <LoadingBlock key={index} isRound width={width} height={40} />
    ))}
  </Row>
);

function Row({children}: {children: ReactNode}) {
  const {spacing} = useTheme().theme;
  return <View style={{flexDirection: 'row', gap: spacing.xs}}>{children}</View>;
}

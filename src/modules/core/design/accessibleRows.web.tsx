import {Children, isValidElement, type ReactNode, type Ref} from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type CellRendererProps,
  type FlatListProps,
  type ScrollViewProps,
  type ViewStyle,
} from 'react-native';

export const accessibleRows = ({isEven}: {count: number; isEven?: boolean}): Partial<FlatListProps<any>> => ({
  renderScrollComponent: (props: ScrollViewProps) => <Rows {...props} />,
  CellRendererComponent: isEven ? UnmeasuredRow : Row,
});

/** Children get their keys with a "$" before those that the list gave them. */
const isRow = (cell: ReactNode) => isValidElement(cell) && !/\$\$(header|empty|footer)$/.test(cell.key ?? '');

/** In a browser only rows may stand in a list, so that header and footer go around it. */
function Rows({children, contentContainerStyle, style, ...scrollProps}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const cells = Children.toArray(children);
  const rows = cells.filter(isRow);
  const {gap, paddingBottom} = StyleSheet.flatten(contentContainerStyle) ?? {};
  if (rows.length > 0) {
    const list = (
      <View key="rows" role="list" style={{gap}}>
        {rows}
      </View>
    );
    cells.splice(cells.indexOf(rows[0]!), rows.length, list);
  }

  return (
    <ScrollView
      {...scrollProps}
      contentContainerStyle={contentContainerStyle}
      // What floats over the end must not cover a row that takes the focus either.
      style={[style, {scrollPaddingBottom: paddingBottom} as ViewStyle]}
    >
      {cells}
    </ScrollView>
  );
}

const Row = <Item,>(cell: CellRendererProps<Item>) => <View {...cell} role="listitem" />;

/** The list would measure each row all the same, and draw itself anew after each. */
const UnmeasuredRow = <Item,>(cell: CellRendererProps<Item>) => <Row {...cell} onLayout={undefined} />;

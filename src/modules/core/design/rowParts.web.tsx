import {Children, isValidElement, type ReactNode, type Ref} from 'react';
import {ScrollView, StyleSheet, View, type CellRendererProps, type ScrollViewProps, type ViewStyle} from 'react-native';
import type {rowParts as phoneParts} from './rowParts';

export const rowParts: typeof phoneParts = ({isEven}) => ({
  renderScrollComponent: (props: ScrollViewProps) => <Rows {...props} />,
  CellRendererComponent: isEven ? UnmeasuredRow : Row,
});

/** Children get their keys with a "$" before those that the list gave them. */
const isRow = (cell: ReactNode) => isValidElement(cell) && !/\$\$(header|empty|footer)$/.test(cell.key ?? '');

/** In a browser only rows may stand in a list, so that header and footer go around it. */
function Rows({children, contentContainerStyle, style, ...scrollProps}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const cells = Children.toArray(children);
  const rows = cells.filter(isRow);
  if (rows.length > 0) {
    const list = (
      <View key="rows" role="list">
        {rows}
      </View>
    );
    cells.splice(cells.indexOf(rows[0]!), rows.length, list);
  }
  // What floats over the end must not cover a row that takes the focus either.
  const scrollPaddingBottom = StyleSheet.flatten(contentContainerStyle)?.paddingBottom;

  return (
    <ScrollView
      {...scrollProps}
      contentContainerStyle={contentContainerStyle}
      style={[style, {scrollPaddingBottom} as ViewStyle]}
    >
      {cells}
    </ScrollView>
  );
}

const Row = <Item,>(cell: CellRendererProps<Item>) => <View {...cell} role="listitem" />;

/** The list would measure each row all the same, and draw itself anew after each. */
const UnmeasuredRow = <Item,>(cell: CellRendererProps<Item>) => <Row {...cell} onLayout={undefined} />;

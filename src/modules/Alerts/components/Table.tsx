import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FlatList, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

interface TableCell {
  label: string;
  cellStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface TableRow {
  cols: TableCell[];
  style?: StyleProp<ViewStyle>;
}

/** Rows below a title. */
export interface SummarySection {
  key: string;
  title: string;
  subtitle?: string;
  data: TableRow[];
}

interface TableProps {
  rows: TableRow[];
  testID?: string;
}

/** A table that scrolls by itself. */
export const Table = ({rows, testID = 'table-base'}: TableProps) => (
  <FlatList
    data={rows}
    keyExtractor={(_row, index) => String(index)}
    renderItem={({item, index}) => <Table.Row row={item} index={index} testTableID={testID} />}
    testID={testID}
  />
);

interface RowContainerProps {
  row: TableRow;
  /** Its place in the table. */
  index: number;
  testTableID?: string;
}

Table.Row = function RowContainer({row, index, testTableID = 'table-row'}: RowContainerProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const rowID = `${testTableID}-row-${index}`;

  return (
    <View style={[style.row, row.style]} testID={rowID}>
      {row.cols.map(({label, cellStyle, textStyle}, position) => {
        const cellID = `${rowID}-col-${position}`;
        return (
          <View key={cellID} style={[style.cell, cellStyle]} testID={cellID}>
            <Typography textStyle={textStyle}>{label}</Typography>
          </View>
        );
      })}
    </View>
  );
};

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s, marginTop: spacing.xxxs},
    cell: {flexGrow: 1},
  });

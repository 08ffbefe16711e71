/*
 * Stacks a title over its value and leaves the looks of both to the caller's props. Unlike
 * `DetailRow`, it keeps the line of an empty text.
 */
import {Typography, type TypographyProps} from 'native-ui-kit';
import {View, type StyleProp, type ViewStyle} from 'react-native';

interface SummaryRowProps {
  title: string;
  value: string;
  titleProps?: TypographyProps;
  valueProps?: TypographyProps;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text above another. */
export const SummaryRow = ({title, value, titleProps, valueProps, containerStyle}: SummaryRowProps) => (
  <View style={containerStyle}>
    <Typography {...titleProps}>{title}</Typography>
    <Typography {...valueProps}>{value}</Typography>
  </View>
);

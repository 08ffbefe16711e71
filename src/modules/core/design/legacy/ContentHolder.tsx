import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {lengths} from './sharedTokens';

const {H, W} = lengths;

interface ContentHolderProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  color: string;
  testID?: string;
}

/** A page as a light sheet with round top corners, on a band of colour. */
export function ContentHolder({children, containerStyle, color, testID}: ContentHolderProps) {
  return (
    <View style={[styles.filling, {backgroundColor: color}]} testID={testID}>
      <View style={[styles.filling, styles.sheet, containerStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves a long page to the scroll view inside.
  filling: {flexGrow: 1, flexShrink: 1},
  sheet: {
    paddingTop: H.m,
    borderTopLeftRadius: W.m * 3,
    borderTopRightRadius: W.m * 3,
    backgroundColor: '#F2F2F2',
  },
});

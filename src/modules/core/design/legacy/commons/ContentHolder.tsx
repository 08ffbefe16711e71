import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {theme} from './theme';

const {H, W, PALETTE} = theme.TallimoTheme;

interface ContentHolderProps {
  children?: ReactNode;
  headerContent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  color?: string;
  testID?: string;
}

/** A page as a light sheet with round top corners, on a band of colour. */
export function ContentHolder({
  children,
  headerContent,
  containerStyle,
  headerStyle,
  color = PALETTE.primary,
  testID,
}: ContentHolderProps) {
  return (
    <View style={styles.filling} testID={testID}>
      {headerContent ? <View style={[styles.header, {backgroundColor: color}]}>{headerContent}</View> : null}
      <View style={[styles.filling, {backgroundColor: color}, headerStyle]}>
        <View style={[styles.filling, styles.sheet, containerStyle]}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves a long page to the scroll view inside.
  filling: {flexGrow: 1, flexShrink: 1},
  header: {paddingBottom: H.m},
  sheet: {
    paddingTop: H.m,
    borderTopLeftRadius: W.m * 3,
    borderTopRightRadius: W.m * 3,
    backgroundColor: PALETTE.ligthGray,
  },
});

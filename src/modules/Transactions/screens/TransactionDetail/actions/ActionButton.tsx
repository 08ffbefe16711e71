import {useTheme} from 'native-ui-kit';
import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';

/** One of the equally wide buttons at the foot of the page. */
export function ActionButton({textStyle, ...props}: ComponentProps<typeof RoundedButton>) {
  const {typographies} = useTheme().theme;

  return (
    <View style={styles.cell}>
      {/* The usual size cuts "Comprobante" where four of them share a narrow phone. */}
      <RoundedButton {...props} textStyle={[typographies.xs, textStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({cell: {flex: 1}});

import {Toast, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import type {Product} from '@/modules/Inventory/types';

interface SubmitScannedProps {
  products: Product[];
  handleSubmit: () => void;
  isError: boolean;
}

/** Says what has become of the codes read so far, and takes the products that were found. */
export function SubmitScanned({products, handleSubmit, isError}: SubmitScannedProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {insets});

  return (
    <>
      <View>{isError && <Toast type="danger" label={t('productScanner.error')} />}</View>
      {products.length > 0 && (
        <TouchableOpacity accessibilityRole="button" style={style.bar} onPress={handleSubmit}>
          <Typography color="white" fontWeight="800">
            {t('barcode.finish', {count: products.length})}
          </Typography>
        </TouchableOpacity>
      )}
    </>
  );
}

const createStyles = ({colors, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    bar: {
      height: 50 + insets.bottom,
      paddingBottom: insets.bottom,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.tertiary.tertiary_500,
    },
  });

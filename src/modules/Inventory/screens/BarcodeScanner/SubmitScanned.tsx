import {Toast, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

interface SubmitScannedProps {
  /** Says how many products were found, if any. */
  finishText?: string;
  isError: boolean;
  onFinish: () => void;
}

/** Says what has become of the codes read so far, and takes the products that were found. */
export function SubmitScanned({finishText, isError, onFinish}: SubmitScannedProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.productScanner'});
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {insets});

  return (
    <>
      <View>{isError && <Toast type="danger" label={t('error')} />}</View>
      {finishText && (
        <TouchableOpacity accessibilityRole="button" style={style.bar} onPress={onFinish}>
          <Typography color="white" fontWeight="800">
            {finishText}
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

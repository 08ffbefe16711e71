import {Toast, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {camera} from '@/platform/camera';

interface SubmitScannedProps {
  /** Says how many products were found, if any. */
  finishText?: string;
  isError: boolean;
  onFinish: () => void;
}

/** Says what has become of the codes read so far, and takes the products that were found. */
export function SubmitScanned({finishText, isError, onFinish}: SubmitScannedProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.productScanner'});
  const {bottom} = useSafeAreaInsets();
  // Where codes can be typed, the field for them lies below.
  const {style} = useThemedStyleAdapter(createStyles, {barHeight: camera.isOptional ? 0 : bottom});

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

const createStyles = ({colors, barHeight}: TallimoTheme & {barHeight: number}) =>
  StyleSheet.create({
    bar: {
      height: 50 + barHeight,
      paddingBottom: barHeight,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.tertiary.tertiary_500,
    },
  });

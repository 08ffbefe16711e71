/*
 * Draws an icon that opens the `BarcodeScanner` screen with `searchProduct` set, whereas the
 * button in `SkuInput` opens the same screen without params. The icon shows no text, so the
 * accessibility label has to name it.
 */
import {useNavigation} from '@react-navigation/native';
import {Icon, resPx} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable} from 'react-native';

/** Looks up products by their bar codes, one after another. */
export function ScannerButton() {
  const {t} = useTranslation();
  const {navigate} = useNavigation();

  return (
    <Pressable
      role="button"
      accessibilityLabel={t('commons.barcode.scan')}
      style={touchTarget(resPx(24))}
      onPress={() => navigate('BarcodeScanner', {searchProduct: true})}
    >
      <Icon name="ScannerIcon" width={resPx(24)} height={resPx(24)} />
    </Pressable>
  );
}

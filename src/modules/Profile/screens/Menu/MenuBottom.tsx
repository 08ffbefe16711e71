import {Typography} from 'native-ui-kit';
import {Flag} from 'native-ui-kit/countries/Flag';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CountriesFlagMap} from '@/data/countries/countryFlags';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {device} from '@/platform/device';

/** The room that the button over the end of the page takes. */
const CHAT_BUTTON = 80;

/** The way out, and what the app is. */
export function MenuBottom({onLogout}: {onLogout: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'menu.commons'});
  const {country} = useGlobalContext();
  const {bottom} = useSafeAreaInsets();

  return (
    <View style={styles.column}>
      <Pressable role="button" style={touchTarget(100, 24)} onPress={onLogout}>
        <Typography fontWeight="800" textStyle={styles.logout}>
          {t('logout')}
        </Typography>
      </Pressable>
      <View style={[styles.line, {marginBottom: CHAT_BUTTON + bottom}]}>
        {country.id && <Flag flag={CountriesFlagMap[country.id]} size={20} />}
        <Typography variant="s" fontWeight="800" textStyle={styles.legal}>
          {t('copywrite')}
        </Typography>
        <Typography variant="s">{`v${device.appVersion}`}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', marginTop: 40},
  logout: {color: TallimoTheme.PALETTE.redDark, textDecorationLine: 'underline'},
  line: {flexDirection: 'row', alignItems: 'center', marginTop: 40},
  legal: {marginHorizontal: 10},
});

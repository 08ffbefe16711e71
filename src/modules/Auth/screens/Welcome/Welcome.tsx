import type {StackScreenProps} from '@react-navigation/stack';
import {
  CountrySelectButton,
  DrawerCountryList,
  PrimaryButton,
  resPx,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {useCountryChoice} from '@/modules/Auth/hooks/useCountryChoice';
import {WelcomeBanner} from '@/modules/Auth/screens/Welcome/WelcomeBanner';
import type {AuthParamList} from '@/modules/Auth/types';
import {openSignUp} from '@/modules/Auth/utils/openSignUp';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useCountriesData} from '@/modules/core/country/useCountriesData';

const sendEvent = (eventName: string) => NewGlobalEvent({AmplitudeEvents: [{eventName}]});

export function Welcome({navigation, route}: StackScreenProps<AuthParamList, 'Welcome'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const {country} = useGlobalContext();
  const countries = useCountriesData();
  const {toggleDrawer, drawer} = useCountryChoice(countries);
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});

  useEffect(() => sendEvent('tofu_welcome'), []);

  const signUp = () => {
    sendEvent('app_signup_button');
    openSignUp(navigation);
  };
  const signIn = () => {
    sendEvent('app_login_button');
    navigation.navigate('SignIn');
  };

  return (
    <View style={style.screen}>
      <WelcomeBanner welcomeBanner={route.params?.bannerType} />
      <View style={style.actions}>
        <PrimaryButton text={t('welcome.signUpCta')} testID="welcome-sign-up-btn" onPress={signUp} />
        <PrimaryButton
          text={t('welcome.signInCta')}
          colorScheme="SECONDARY"
          testID="welcome-sign-in-btn"
          onPress={signIn}
        />
      </View>
      <CountrySelectButton
        countries={countries}
        countryCode={country.id}
        containerStyle={style.country}
        onPress={toggleDrawer}
      />
      <DrawerCountryList {...drawer} />
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor: colors.neutrals.white},
    actions: {gap: spacing.xs, padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
    country: {position: 'absolute', top: insets.top + resPx(8), left: resPx(16)},
  });

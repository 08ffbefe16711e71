import type {StackScreenProps} from '@react-navigation/stack';
import {
  DrawerCountryList,
  InputPhone,
  LinearProgress,
  PrimaryButton,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {AboveKeyboard} from 'native-ui-kit/keyboard/AboveKeyboard';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import type {CountryData} from '@/data/countries/countryData';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {useCountryChoice} from '@/modules/Auth/hooks/useCountryChoice';
import {useOnboardingSteps} from '@/modules/Auth/hooks/useOnboardingSteps';
import {LoginErrorDrawer} from '@/modules/Auth/screens/SignInPhone/LoginErrorDrawer';
import {TermsAndConditions} from '@/modules/Auth/screens/SignInPhone/TermsAndConditions';
import {useSignInForm, type SignInValues} from '@/modules/Auth/screens/SignInPhone/useSignInForm';
import {OTPSOURCE, type AuthParamList, type SentCode} from '@/modules/Auth/types';
import {countriesOtpChannel} from '@/modules/Auth/utils/countriesOtpChannel';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {splitPhone} from '@/modules/core/country/phoneNumbers';
import {sortCountriesByOrder} from '@/modules/core/country/sortCountriesByOrder';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {Country} from '@/modules/core/tables/countries';
import {appAnalytics} from '@/platform/appAnalytics';

const SignInEvents = {OTP_STARTED: 'app_otp_authentication_started'};

const ProcessOptionEvent = {signin: {process_option: 'sign_in'}, signup: {process_option: 'sign_up'}};

function reportCodeRequest(source: keyof typeof ProcessOptionEvent) {
  const event = {eventName: SignInEvents.OTP_STARTED, args: ProcessOptionEvent[source]};
  NewGlobalEvent({AmplitudeEvents: [event], BrazeEvents: [event]});
}

/** Takes the phone number that signs in or up and sends it a code. */
export function SignInPhone({navigation, route}: StackScreenProps<AuthParamList, 'SignInPhone'>) {
  const {source = OTPSOURCE.SIGN_IN, formValues} = route.params ?? {};
  const isSignUp = source === OTPSOURCE.SIGN_UP;
  const {t} = useTranslation('translation', {keyPrefix: 'auth.welcome.signInPhone'});
  const {maxSteps} = useOnboardingSteps();
  const {isConnected} = useInternetConnection();
  const {country, setCountry, setRegistered, setSignInMethod} = useGlobalContext();
  const countries = sortCountriesByOrder([...useCountriesData()]);
  const {toggleDrawer, drawer} = useCountryChoice(countries);
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  /** What the form holds when it starts over, since a pasted number was one of another country. */
  const [pasted, setPasted] = useState<Partial<SignInValues>>();

  const enterCode = (otp: SentCode) => {
    setRegistered(true);
    navigation.navigate('OTPValidation', {otp});
  };

  const form = useSignInForm({
    initialValues: {phone: '', country, source, termAndConditions: !isSignUp, ...formValues, ...pasted},
    onSubmit(sent) {
      appAnalytics.logLogin({method: 'phone'});
      setSignInMethod('phone');
      reportCodeRequest(source);
      enterCode({...sent, channel: countriesOtpChannel(country.acronym)});
    },
    onSignUp: enterCode,
  });

  const rememberCountry = (choice: Country | CountryData) =>
    void jsonStorage.setItem(STORAGE_KEYS.country, choice).catch(() => {});

  const chooseCountry = (choice: CountryData) => {
    setPasted(undefined);
    drawer.onSelectCountry(choice);
    rememberCountry(choice);
  };

  const changePhone = (text: string) => {
    const {phoneCode = country.code, numberPhone: phone} = splitPhone(text, country.code);
    const foreign = phoneCode === country.code ? undefined : getCountries().find(({code}) => code === phoneCode);
    // The number belongs to this country; a late guess of another one would empty the form.
    setCountry(foreign ?? country);
    if (!foreign) return form.changePhone(phone);
    setPasted({phone, termAndConditions: form.termAndConditions});
    rememberCountry(foreign);
  };

  return (
    <AboveKeyboard style={style.screen}>
      <ScrollView contentContainerStyle={style.content} keyboardShouldPersistTaps="handled">
        <LinearProgress currentValue={1} maxValue={maxSteps} showTextProgress={false} />
        <View>
          <Typography role="heading" variant="l" fontWeight="800">
            {t('screenTitle')}
          </Typography>
          <Typography>{t('screenDescription')}</Typography>
        </View>
        <InputPhone
          countries={countries}
          selectedCountry={country.id}
          label={t('enterPhone')}
          placeholder={t('phoneNumber')}
          required
          autoFocus
          clearTextOnFocus={false}
          keyboardType="number-pad"
          autoComplete="tel-national"
          value={form.phone}
          error={form.phoneError}
          disabled={!isConnected}
          testID="phone-input"
          onChangeText={changePhone}
          onSubmitEditing={form.submit}
          onPressButton={toggleDrawer}
        />
        {isSignUp && (
          <TermsAndConditions
            value={form.termAndConditions}
            error={form.areTermsMissing}
            disabled={!isConnected}
            onCheckBoxChange={form.changeTerms}
          />
        )}
        {form.isOutage && <HelpButton />}
      </ScrollView>
      <View style={style.footer}>
        <PrimaryButton
          text={t('buttonLabel')}
          state={form.isSubmitting ? 'LOADING' : 'DEFAULT'}
          disabled={!isConnected || form.hasErrors}
          testID="submit-button"
          onPress={form.submit}
        />
      </View>
      <DrawerCountryList {...drawer} onSelectCountry={chooseCountry} />
      <LoginErrorDrawer
        isVisible={form.hasNoAccount}
        onClose={form.clearPhoneError}
        onSignUp={() => {
          reportCodeRequest(OTPSOURCE.SIGN_UP);
          form.signUp();
        }}
      />
    </AboveKeyboard>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor: colors.neutrals.white},
    content: {gap: spacing.l, padding: spacing.m},
    footer: {padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
  });

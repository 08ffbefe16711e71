import type {StackScreenProps} from '@react-navigation/stack';
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {MessageError} from '@/modules/Auth/components/MessageError';
import {QuestionLink} from '@/modules/Auth/components/QuestionLink';
import {ScreenLayout} from '@/modules/Auth/components/ScreenLayout';
import {SignInAnimation} from '@/modules/Auth/components/SignInAnimation';
import {TermsCheck} from '@/modules/Auth/components/TermsCheck';
import {useSocialEntry} from '@/modules/Auth/hooks/useSocialEntry';
import {OTPSOURCE, type AuthParamList} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';

// Both buttons report the same channel.
const reportChannel = () =>
  NewGlobalEvent({
    AmplitudeEvents: [{eventName: 'app_registration_signup_channel', args: {channel: 'apple_id'}}],
  });

/** Where somebody new on an Apple device chooses how to sign up. */
export function SingUpApple({navigation}: StackScreenProps<AuthParamList, 'SingUpApple'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const {style} = useThemedStyleAdapter(createStyles);
  const [termAndConditions, setTermAndConditions] = useState(false);
  const [areTermsMissing, setAreTermsMissing] = useState(false);
  const [hasAccount, setHasAccount] = useState(false);
  const {loading, error, enter} = useSocialEntry(OTPSOURCE.SIGN_UP);

  const signUpWithPhone = () => {
    navigation.navigate('SignInPhone', {source: OTPSOURCE.SIGN_UP, formValues: {termAndConditions}});
    reportChannel();
  };

  const handleSingUnApple = async () => {
    if (!termAndConditions) return setAreTermsMissing(true);
    setHasAccount(false);
    const outcome = await enter('apple');
    setHasAccount(outcome === 'refused');
    if (outcome === 'letIn' || outcome === 'refused') reportChannel();
  };

  return (
    <ScreenLayout footer={<HelpButton />}>
      <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.title}>
        {t('titleLoginApple')}
      </Typography>
      <SignInAnimation height={resPx(183)} />
      <MessageError textError={hasAccount ? t('existAccountApple') : error} />
      <View style={style.methods}>
        <PrimaryButton
          text={t('buttonLoginPhoneApple')}
          icon="PhoneIcon"
          disabled={loading !== undefined}
          onPress={signUpWithPhone}
        />
        <PrimaryButton
          text={t('buttonLoginAppleId')}
          icon="AppleIcon"
          colorScheme="SECONDARY"
          state={loading ? 'LOADING' : 'DEFAULT'}
          onPress={handleSingUnApple}
        />
      </View>
      <TermsCheck
        value={termAndConditions}
        error={areTermsMissing}
        onChange={(isAccepted) => {
          setTermAndConditions(isAccepted);
          setAreTermsMissing(false);
        }}
      />
      <QuestionLink
        question={t('accountRegister')}
        label={t('loginText')}
        onPress={() => navigation.navigate('SignIn', undefined, {pop: true})}
      />
    </ScreenLayout>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    title: {textAlign: 'center'},
    methods: {gap: spacing.xs},
  });

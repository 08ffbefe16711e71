import type {StackScreenProps} from '@react-navigation/stack';
import {IconImage, PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {AuthSheet} from '@/modules/Auth/components/AuthSheet';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {MessageError} from '@/modules/Auth/components/MessageError';
import {QuestionLink} from '@/modules/Auth/components/QuestionLink';
import {ScreenLayout} from '@/modules/Auth/components/ScreenLayout';
import {SignInAnimation} from '@/modules/Auth/components/SignInAnimation';
import {useSignInMethods} from '@/modules/Auth/screens/SignIn/useSignInMethods';
import type {AuthParamList} from '@/modules/Auth/types';
import {openSignUp} from '@/modules/Auth/utils/openSignUp';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {identity} from '@/platform/identity';

/** Where somebody with an account chooses how to sign in. */
export function SignIn({navigation}: StackScreenProps<AuthParamList, 'SignIn'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {loading, error, isUnlinked, clearError, loginWithGmail, loginWithApple, loginWithPhone} = useSignInMethods();

  const signUpInstead = () => {
    clearError();
    openSignUp(navigation);
  };

  return (
    <ScreenLayout
      footer={
        <HelpButton onOpen={() => NewGlobalEvent({AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}]})} />
      }
    >
      <Typography role="heading" variant="xxl" fontFamily="Roboto-Bold" textStyle={style.title}>
        {t('title')}
      </Typography>
      <SignInAnimation height={resPx(160)} />
      <View style={style.methods}>
        <PrimaryButton
          text={t('phoneButton')}
          icon="PhoneIcon"
          disabled={loading !== undefined}
          testID="sign-in-phone"
          onPress={loginWithPhone}
        />
        <PrimaryButton
          text={t('gmailButton')}
          icon="GoogleIcon"
          colorScheme="SECONDARY"
          state={loading === 'google' ? 'LOADING' : 'DEFAULT'}
          disabled={loading === 'apple'}
          onPress={loginWithGmail}
        />
        {identity.isAppleAvailable && (
          <PrimaryButton
            text={t('appleButton')}
            icon="AppleIcon"
            colorScheme="SECONDARY"
            state={loading === 'apple' ? 'LOADING' : 'DEFAULT'}
            disabled={loading === 'google'}
            onPress={loginWithApple}
          />
        )}
      </View>
      <MessageError textError={error} />
      <QuestionLink question={t('noAccount')} label={t('register')} onPress={() => openSignUp(navigation)} />
      <AuthSheet
        isVisible={isUnlinked}
        picture={<IconImage name="ErrorCircle" style={style.picture} />}
        title={t('unlinkedAccount')}
        onClose={clearError}
      >
        <PrimaryButton text={t('unlinkedAccountCTA')} onPress={signUpInstead} />
      </AuthSheet>
    </ScreenLayout>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    title: {textAlign: 'center', color: colors.neutrals.gray_900},
    methods: {gap: spacing.xs},
    picture: {width: '100%', height: '100%'},
  });

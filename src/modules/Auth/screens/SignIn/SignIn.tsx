import type {StackScreenProps} from '@react-navigation/stack';
import {Link, PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {SignInAnimation} from '@/modules/Auth/screens/SignIn/SignInAnimation';
import {OTPSOURCE, type AuthParamList} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';

/** Where somebody with an account chooses how to sign in. */
export function SignIn({navigation}: StackScreenProps<AuthParamList, 'SignIn'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});

  const loginWithPhone = () => {
    navigation.navigate('SignInPhone');
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'tofu_signin_channel', args: {channel: 'cellphone'}}]});
  };

  return (
    <ScrollView style={style.screen} contentContainerStyle={style.content}>
      <Typography role="heading" variant="xxl" fontFamily="Roboto-Bold" textStyle={style.title}>
        {t('title')}
      </Typography>
      <SignInAnimation />
      <PrimaryButton text={t('phoneButton')} icon="PhoneIcon" testID="sign-in-phone" onPress={loginWithPhone} />
      <View style={style.register}>
        <Typography variant="s">{t('noAccount')}</Typography>
        <Link
          label={t('register')}
          type="underline"
          size="s"
          fontWeight="800"
          containerStyle={style.link}
          onPress={() => navigation.navigate('SignInPhone', {source: OTPSOURCE.SIGN_UP})}
        />
      </View>
      <View style={style.help}>
        <HelpButton
          onOpen={() => NewGlobalEvent({AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}]})}
        />
      </View>
    </ScrollView>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {backgroundColor: colors.neutrals.white},
    content: {flexGrow: 1, gap: spacing.l, padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
    title: {textAlign: 'center', color: colors.neutrals.gray_900},
    register: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xxs},
    link: {width: 'auto', paddingVertical: spacing.s, marginVertical: -spacing.s},
    help: {flex: 1, justifyContent: 'flex-end'},
  });

import type {StackScreenProps} from '@react-navigation/stack';
import {LinearProgress, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {useOnboardingSteps} from '@/modules/Auth/hooks/useOnboardingSteps';
import {NewOTPInput} from '@/modules/Auth/screens/OTPValidation/NewOTPInput';
import type {AuthParamList} from '@/modules/Auth/types';

function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsVisible(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return isVisible;
}

/** Takes the one-time code that was sent to the phone. */
export function OTPValidation({route}: StackScreenProps<AuthParamList, 'OTPValidation'>) {
  const {phone, sid, source, channel, attempBack} = route.params.otp;
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const {maxSteps} = useOnboardingSteps();
  const isKeyboardVisible = useIsKeyboardVisible();

  return (
    <ScrollView
      style={style.screen}
      contentContainerStyle={style.content}
      keyboardShouldPersistTaps="handled"
    >
      <LinearProgress currentValue={2} maxValue={maxSteps} showTextProgress={false} />
      <View>
        <Typography role="heading" variant="l" fontWeight="800" testID="title-Component">
          {t('withPhoneTitleV2')}
        </Typography>
        <Typography>
          {t(channel ? 'withWsDescription' : 'descriptionOTP')}
          {phone}.
        </Typography>
      </View>
      <NewOTPInput phone={phone} sid={sid} type={source} attempInit={attempBack} />
      {!isKeyboardVisible && (
        <View style={style.help}>
          <HelpButton />
        </View>
      )}
    </ScrollView>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {backgroundColor: colors.neutrals.white},
    content: {flexGrow: 1, gap: spacing.l, padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
    help: {flex: 1, justifyContent: 'flex-end'},
  });

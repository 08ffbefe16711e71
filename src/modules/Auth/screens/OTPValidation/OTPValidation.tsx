/*
 * Frames the code input with the sign-in progress, a heading and the number the code went to.
 * Everything about the sending comes from the route and is passed on to `NewOTPInput`, which does
 * the checking and resending.
 */
import type {StackScreenProps} from '@react-navigation/stack';
import {LinearProgress, Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {HelpButton} from '@/modules/Auth/components/HelpButton';
import {ScreenLayout} from '@/modules/Auth/components/ScreenLayout';
import {useOnboardingSteps} from '@/modules/Auth/hooks/useOnboardingSteps';
import {NewOTPInput} from '@/modules/Auth/screens/OTPValidation/NewOTPInput';
import type {AuthParamList} from '@/modules/Auth/types';
import {useIsKeyboardShown} from '@/modules/core/design/keyboard/useIsKeyboardShown';

/** Takes the one-time code that was sent to the phone. */
export function OTPValidation({route}: StackScreenProps<AuthParamList, 'OTPValidation'>) {
  // Whoever navigates here must pass `otp`; without it this line throws. `attempBack` is only the
  // starting count, which later sendings replace inside the input.
  const {phone, sid, source, channel, attempBack} = route.params.otp;
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const {maxSteps} = useOnboardingSteps();
  const isKeyboardShown = useIsKeyboardShown();

  // The help button leaves the footer while the keyboard is shown, which frees that room for the
  // code.
  return (
    <ScreenLayout footer={!isKeyboardShown && <HelpButton />}>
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
    </ScreenLayout>
  );
}

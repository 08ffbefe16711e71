import type {NavigationProp} from '@react-navigation/native';
import {OTPSOURCE, type AuthParamList} from '@/modules/Auth/types';
import {device} from '@/platform/device';

/** Apple's devices offer an Apple account beside the phone number. */
export function openSignUp(navigation: Pick<NavigationProp<AuthParamList>, 'navigate'>) {
  if (device.isApple) navigation.navigate('SingUpApple');
  else navigation.navigate('SignInPhone', {source: OTPSOURCE.SIGN_UP});
}

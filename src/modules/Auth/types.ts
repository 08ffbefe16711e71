import type {NavigationOrigin} from '@/modules/core/navigation/navigationOrigins';

/** Why a one-time code is asked for. */
export const OTPSOURCE = {
  SIGN_UP: 'signup',
  SIGN_IN: 'signin',
  REGISTER_PHONE: 'registerPhone',
  UPDATE_PHONE: 'updatePhone',
} as const;
export type OtpSource = (typeof OTPSOURCE)[keyof typeof OTPSOURCE];

export const OTPCHANNEL = {SMS: 'sms', WHATSAPP: 'whatsapp'} as const;
export type OtpChannel = (typeof OTPCHANNEL)[keyof typeof OTPCHANNEL] | 'call';

/** How accounts of other services are told apart in the reports of a login. */
export const LOGIN_TYPE = {SINGIN: 'signIn', SINGUP: 'signUp'} as const;

export const WelcomeBannerType = {DEFAULT: 'default', EXTRA_INCOME: 'ie_', B2B: 'b2b_', POS: 'pos_'} as const;
export type WelcomeBannerType = (typeof WelcomeBannerType)[keyof typeof WelcomeBannerType];

/** The code that was sent, as the code screen takes it. */
export interface SentCode {
  channel: OtpChannel;
  sid: string;
  phone: string;
  /** How many more codes the back end will send. */
  attempBack?: number;
  source: OtpSource;
}

export type AuthParamList = {
  Welcome: {bannerType?: string} | undefined;
  SignIn: undefined;
  SignInPhone: {source?: 'signin' | 'signup'; formValues?: {termAndConditions?: boolean}} | undefined;
  OTPValidation: {otp: SentCode};
  SingUpApple: undefined;
  WebViewDocs: {source: string; title?: string; origin?: NavigationOrigin};
};

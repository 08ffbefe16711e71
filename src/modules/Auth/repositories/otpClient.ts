import axios, {isAxiosError} from 'axios';
import {OTPCHANNEL, OTPSOURCE, type OtpChannel, type OtpSource} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {getENV} from '@/modules/core/config/env';
import {orchestrator} from '@/modules/core/http/apiClients';
import {TIMEOUT} from '@/modules/core/http/ApiConfig';
import {attestation} from '@/platform/attestation';
import {device} from '@/platform/device';
import {inTime} from '@/platform/shared/inTime';
import {smsReader} from '@/platform/smsReader';

const {CORE_API_URL, API_ORCHESTRATOR, API_SECRET_KEY, WEB_API_KEY} = getENV();

export interface SendCodeAnswer {
  /** Names this verification; absent when no code was sent. */
  sid?: string;
  remainingAttempts?: number;
  blockedByAttempts?: boolean;
}

export interface ConfirmCodeAnswer {
  valid?: boolean;
  /** Signs in to the identity service. */
  token?: string;
  error?: string;
}

async function requestCode(body: object) {
  const headers = {
    'X-Tallimo-App-Attestation': await inTime(attestation.getToken(), TIMEOUT),
    'X-Api-Key': API_SECRET_KEY,
    'X-Tallimo-App-Version': device.appVersion,
    'X-Tallimo-App-Os': device.platformName,
  };
  const {data} = await axios.post<SendCodeAnswer>(`${CORE_API_URL}/v1/otp/send`, body, {
    headers,
    timeout: TIMEOUT,
  });
  return data;
}

/** With this hash in the message, Android lets the app read the code. Without one the user types it. */
async function getSmsHash() {
  if (!smsReader.isAvailable) return '';
  const [hash = ''] = await smsReader.getAppHashes().catch(() => []);
  return hash;
}

export async function sendOTP(source: OtpSource, phoneNumber: string, channel: OtpChannel = OTPCHANNEL.SMS) {
  const hashSMS = channel === OTPCHANNEL.SMS ? await getSmsHash() : '';
  const body = {channel, phoneNumber, source: `${source}Otp`, hashSMS};

  const answer = await requestCode(body).catch((error) => {
    // An attestation token can run out on the way: the second request takes a new one.
    if (isAxiosError(error) && error.response?.status === 401) return requestCode(body);
    throw error;
  });

  const process_option = source === OTPSOURCE.SIGN_IN ? 'log_in' : 'sign_up';
  NewGlobalEvent({SingularEvents: [{eventName: 'otp_authentication_started', args: {...body, process_option}}]});
  return answer;
}

interface TypedCode {
  phoneNumber: string;
  code: string;
  sid: string;
}

/** Gives what the back end says about a code, refusals included; nothing when it can't be asked. */
export async function confirmOTP(source: OtpSource, typed: TypedCode): Promise<ConfirmCodeAnswer | undefined> {
  const path = source === OTPSOURCE.REGISTER_PHONE ? '/otp/verify-code' : `/authentication/${source}-otp`;
  try {
    const options = {headers: {'x-api-key': WEB_API_KEY}, timeout: TIMEOUT};
    const {data} = await axios.post<ConfirmCodeAnswer>(`${API_ORCHESTRATOR}${path}`, typed, options);
    return data;
  } catch (error) {
    const answer = isAxiosError<ConfirmCodeAnswer | undefined>(error) ? error.response?.data : undefined;
    // A page of a proxy or an empty body says nothing about the code.
    const isRefusal = answer?.error !== undefined || answer?.valid !== undefined;
    return isRefusal ? answer : undefined;
  }
}

interface PhoneToCheck {
  phone: string;
  countryId: number;
  countryCode: string;
}

/** Whether the number belongs to an account. Rejects when that can't be found out. */
export async function validatePhone({phone, countryId, countryCode}: PhoneToCheck) {
  // Joined by hand: the back end expects the plus sign of the prefix as it is.
  const query = `phone=${phone}&countryId=${countryId}&countryCode=${countryCode}`;
  const {data} = await orchestrator.get<unknown>(`/users/phone/validation?${query}`);
  return Boolean(data);
}

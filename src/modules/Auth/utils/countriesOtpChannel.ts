import {OTPCHANNEL} from '@/modules/Auth/types';

const SMS_COUNTRIES = ['USA', 'MZ', 'AN', 'PT'];

export const countriesOtpChannel = (acronym = '') =>
  SMS_COUNTRIES.includes(acronym) ? OTPCHANNEL.SMS : OTPCHANNEL.WHATSAPP;

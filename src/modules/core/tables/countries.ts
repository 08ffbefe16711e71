// The back end reads this table too, and can't load controls.
// eslint-disable-next-line kit/entry
import {COUNTRIES as KIT_COUNTRIES} from 'native-ui-kit/countries/countryIds';
import {supportPhones} from '@/data/texts/publisher';

export interface Country {
  id: number;
  name: string;
  /** Two letters, but "USA" and "ESP". */
  acronym: string;
  /** Dialling prefix. Not a key: "+1" belongs to two countries. */
  code: string;
  /** Lengths that a national phone number may have. */
  digits?: number[];
  flag?: string;
  support: string;
  pagosSupport: string;
  label?: string;
  locale: string;
  currency: string;
  decimals: boolean;
  timeZone: string;
  community?: {telegram: string; facebook: string; whatsapp: string};
  payments?: {
    tallimoCommission?: number;
    maxValueLink?: number;
    minimumPaymentLinkAmount?: number;
    minimumRechargeMoneyBagAmount?: number;
    extraIncomeEnable?: boolean;
  };
  b2b?: {minimumOrder: number; support: string};
  enable: boolean;
  region?: string;
  webPreview?: string;
  priorizationSendOTPMode?: 'FIRST_WHATSAPP' | 'FIRST_SMS';
  fullAutocompleteOnboarding?: boolean;
}

export const COUNTRIES = {
  ...KIT_COUNTRIES,
  ESTADOS_UNIDOS: 19,
  ESPANA: 20,
  PORTUGAL: 21,
  ANGOLA: 22,
  MOZAMBIQUE: 23,
} as const;
export type COUNTRIES = (typeof COUNTRIES)[keyof typeof COUNTRIES];

type CountryRow = [
  id: number,
  name: string,
  acronym: string,
  code: string,
  digits: number[],
  locale: string,
  currency: string,
  decimals: boolean,
  timeZone: string,
  region?: string,
];

// prettier-ignore
const rows: CountryRow[] = [
  [1, 'Colombia', 'CO', '+57', [10], 'es-CO', 'COP', false, 'America/Bogota', 'Colombia'],
  [2, 'México', 'MX', '+52', [10], 'es-MX', 'MXN', true, 'America/Mexico_City', 'Centro america'],
  [3, 'Argentina', 'AR', '+54', [10, 11], 'es-AR', 'ARS', true, 'America/Argentina/Buenos_Aires', 'Cono Sur'],
  [4, 'Perú', 'PE', '+51', [9], 'es-PE', 'PEN', true, 'America/Lima', 'Andinos'],
  [5, 'Venezuela', 'VE', '+58', [10], 'es-VE', 'USD', false, 'America/Caracas', 'Andinos'],
  [6, 'Chile', 'CL', '+56', [9], 'es-CL', 'CLP', false, 'America/Santiago', 'Cono Sur'],
  [7, 'Guatemala', 'GT', '+502', [8], 'es-GT', 'GTQ', true, 'America/Guatemala', 'Centro America'],
  [8, 'Ecuador', 'EC', '+593', [9], 'es-EC', 'USD', true, 'America/Guayaquil', 'Andinos'],
  [9, 'Bolivia', 'BO', '+591', [8], 'es-BO', 'BOB', true, 'America/La_Paz', 'Andinos'],
  [10, 'República Dominicana', 'DO', '+1', [10], 'es-DO', 'DOP', true, 'America/Santo_Domingo', 'Costa rica & Dominicana'],
  [11, 'Honduras', 'HN', '+504', [8], 'es-HN', 'HNL', true, 'America/Tegucigalpa', 'Centro America'],
  [12, 'Paraguay', 'PY', '+595', [8, 9], 'es-PY', 'PYG', false, 'America/Asuncion', 'Cono Sur'],
  [13, 'Uruguay', 'UY', '+598', [8], 'es-UY', 'UYU', true, 'America/Montevideo', 'Cono Sur'],
  [14, 'El Salvador', 'SV', '+503', [8], 'es-SV', 'USD', true, 'America/El_Salvador', 'Centro America'],
  [15, 'Nicaragua', 'NI', '+505', [8], 'es-NI', 'NIO', true, 'America/Managua', 'Nicaragua & Panama'],
  [16, 'Panamá', 'PA', '+507', [8], 'es-PA', 'USD', true, 'America/Panama', 'Nicaragua & Panama'],
  [17, 'Costa Rica', 'CR', '+506', [8], 'es-CR', 'CRC', false, 'America/Costa_Rica', 'Costa rica & Dominicana'],
  [18, 'Brasil', 'BR', '+55', [11], 'pt-BR', 'BRL', true, 'America/Sao_Paulo', 'Brasil'],
  [19, 'Estados Unidos', 'USA', '+1', [10, 11], 'es-CO', 'USD', true, 'America/New_York'],
  [20, 'España', 'ESP', '+34', [9, 11], 'es-CO', 'EUR', true, 'Europe/Madrid'],
  [21, 'Portugal', 'PT', '+351', [9, 11], 'pt-BR', 'EUR', true, 'Europe/Lisbon'],
  [22, 'Angola', 'AO', '+244', [9, 11], 'pt-BR', 'AOA', true, 'Africa/Luanda'],
  [23, 'Mozambique', 'MZ', '+258', [9, 11], 'pt-BR', 'MZN', true, 'Africa/Maputo'],
];

const extras: Record<number, Partial<Country>> = {
  [COUNTRIES.COLOMBIA]: {
    payments: {
      tallimoCommission: 0,
      maxValueLink: 17_000_000,
      minimumPaymentLinkAmount: 5000,
      minimumRechargeMoneyBagAmount: 5000,
      extraIncomeEnable: false,
    },
    b2b: {minimumOrder: 30_000, support: supportPhones.app},
    priorizationSendOTPMode: 'FIRST_WHATSAPP',
    fullAutocompleteOnboarding: true,
  },
  [COUNTRIES.PANAMÁ]: {flag: 'pa.png'},
  [COUNTRIES.COSTA_RICA]: {flag: 'cr.png'},
};

/** The countries that the app knows by itself. Remote configuration can replace the whole table. */
export const COUNTRIES_V2 = rows.map(
  ([id, name, acronym, code, digits, locale, currency, decimals, timeZone, region]): Country => ({
    id,
    name,
    acronym,
    code,
    digits,
    support: supportPhones.app,
    pagosSupport: supportPhones.payments,
    label: supportPhones.app,
    locale,
    currency,
    decimals,
    timeZone,
    community: {telegram: '', facebook: '', whatsapp: ''},
    payments: {tallimoCommission: 0},
    enable: true,
    ...(region && {region}),
    webPreview: '',
    priorizationSendOTPMode: 'FIRST_SMS',
    ...extras[id],
  }),
);

/** Dialling prefix of each country id. */
export const countryCodes: Record<number, string> = Object.fromEntries(COUNTRIES_V2.map(({id, code}) => [id, code]));

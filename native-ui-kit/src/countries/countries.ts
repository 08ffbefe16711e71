/*
 * Defines the record that the country controls pass around and the built-in table of Latin
 * American countries. InputPhone falls back to this table when its caller brings no list, and
 * useCountryDrawerSelection keeps a chosen record's countryCode as the selection.
 */
import type {ImageSourcePropType} from 'react-native';
import {COUNTRIES} from './countryIds';

/** One country as the country controls take it; callers' records may hold more. */
export interface CountryData {
  /**
   * Identifies the country within the app and is what a selection stores. It isn't the dial
   * prefix: that is text, in code.
   */
  countryCode: number;
  /**
   * Without it, Flag draws its info mark. That default applies to undefined, not to null.
   */
  flag?: ImageSourcePropType;
  /** The dial prefix, such as "+57". */
  code: string;
  countryName: string;
}

/**
 * Each countryCode comes from COUNTRIES, so a selection made with those ids finds its record here.
 * The flag paths are written out in full because the React Native bundler resolves require from
 * literal strings; a path put together at run time would not be bundled.
 */
export const COUNTRIES_DATA: CountryData[] = [
  {countryCode: COUNTRIES.COLOMBIA, countryName: 'Colombia', code: '+57', flag: require('./flags/colombia.png')},
  {countryCode: COUNTRIES.MÉXICO, countryName: 'México', code: '+52', flag: require('./flags/mexico.png')},
  {countryCode: COUNTRIES.ARGENTINA, countryName: 'Argentina', code: '+54', flag: require('./flags/argentina.png')},
  {countryCode: COUNTRIES.PERÚ, countryName: 'Perú', code: '+51', flag: require('./flags/peru.png')},
  {countryCode: COUNTRIES.VENEZUELA, countryName: 'Venezuela', code: '+58', flag: require('./flags/venezuela.png')},
  {countryCode: COUNTRIES.CHILE, countryName: 'Chile', code: '+56', flag: require('./flags/chile.png')},
  {countryCode: COUNTRIES.GUATEMALA, countryName: 'Guatemala', code: '+502', flag: require('./flags/guatemala.png')},
  {countryCode: COUNTRIES.ECUADOR, countryName: 'Ecuador', code: '+593', flag: require('./flags/ecuador.png')},
  {countryCode: COUNTRIES.BOLIVIA, countryName: 'Bolivia', code: '+591', flag: require('./flags/bolivia.png')},
  {
    countryCode: COUNTRIES.R_DOMINICANA,
    countryName: 'República Dominicana',
    code: '+1',
    flag: require('./flags/republica-dominicana.png'),
  },
  {countryCode: COUNTRIES.HONDURAS, countryName: 'Honduras', code: '+504', flag: require('./flags/honduras.png')},
  {countryCode: COUNTRIES.PARAGUAY, countryName: 'Paraguay', code: '+595', flag: require('./flags/paraguay.png')},
  {countryCode: COUNTRIES.URUGUAY, countryName: 'Uruguay', code: '+598', flag: require('./flags/uruguay.png')},
  {
    countryCode: COUNTRIES.EL_SALVADOR,
    countryName: 'El Salvador',
    code: '+503',
    flag: require('./flags/el-salvador.png'),
  },
  {countryCode: COUNTRIES.NICARAGUA, countryName: 'Nicaragua', code: '+505', flag: require('./flags/nicaragua.png')},
  {countryCode: COUNTRIES.PANAMÁ, countryName: 'Panamá', code: '+507', flag: require('./flags/panama.png')},
  {countryCode: COUNTRIES.COSTA_RICA, countryName: 'Costa Rica', code: '+506', flag: require('./flags/costa-rica.png')},
  {countryCode: COUNTRIES.BRASIL, countryName: 'Brasil', code: '+55', flag: require('./flags/brasil.png')},
];

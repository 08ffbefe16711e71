export {COUNTRIES_DATA, type CountryData} from './countries';
export {COUNTRIES} from './countryIds';
export {CountryList} from './CountryList';
export {CountrySelectButton} from './CountrySelectButton';
export {DrawerCountryList} from './DrawerCountryList';
export {InputPhone} from './InputPhone';
export {useCountryDrawerSelection} from './useCountryDrawerSelection';

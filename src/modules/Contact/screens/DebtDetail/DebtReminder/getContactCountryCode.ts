import type {Country} from '@/modules/core/tables/countries';

interface ContactCountry {
  userCountryId?: number | null;
  contactCountryId?: number | null;
  userCountryCode?: string;
  countries: Pick<Country, 'id' | 'code'>[];
}

/** The dialling prefix of a contact, who lives where the user does unless the record says otherwise. */
export function getContactCountryCode({userCountryId, contactCountryId, userCountryCode, countries}: ContactCountry) {
  if (!contactCountryId || contactCountryId === userCountryId) return userCountryCode;
  return countries.find(({id}) => id === contactCountryId)?.code;
}

import type {Country} from '@/modules/core/tables/countries';

const TWO_LETTERS: Record<string, string> = {USA: 'US', ESP: 'ES'};

/** Whether a region as phones and look-ups name it, such as "CO", is the country. */
export const isInRegion = ({acronym}: Country, region?: string) => (TWO_LETTERS[acronym] ?? acronym) === region;

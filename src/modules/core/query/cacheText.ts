const DATE_MARK = '$date';

// JSON turns a date into a text before a replacer sees it; the record that holds it still has the date.
function markDate(this: Record<string, unknown>, key: string, value: unknown) {
  return value && this[key] instanceof Date ? {[DATE_MARK]: value} : value;
}

const reviveDate = (_key: string, value: unknown) =>
  typeof value === 'object' && value !== null && DATE_MARK in value ? new Date(value[DATE_MARK] as string) : value;

/** The cache as the device keeps it. Dates come back as dates, and texts that look like one stay texts. */
export const cacheText = {
  write: (cache: object) => JSON.stringify(cache, markDate),
  read: (text: string) => JSON.parse(text, reviveDate),
};

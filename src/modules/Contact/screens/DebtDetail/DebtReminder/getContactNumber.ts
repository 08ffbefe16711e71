/** The number to write to, or nothing without a phone. One from the phone's own contacts may bring its prefix. */
export function getContactNumber(phone: string | null | undefined, countryCode: string | undefined) {
  const number = phone?.trim() ?? '';
  return number === '' || number.startsWith('+') || !countryCode ? number : `${countryCode} ${number}`;
}

/*
 * Gathers the contact, the balance, the open debts and the store into ready-made strings for the
 * reminder. The contact id from the route drives both debt hooks, and the contact's country
 * decides the prefix of the number. DebtReminder and DebtReminderModal each call it, so they need
 * no shared props.
 */
import {useGetBalanceContactDebts} from '@/modules/Contact/hooks/useGetBalanceContactDebts';
import {useOpenDebts} from '@/modules/Contact/hooks/useOpenDebts';
import {useDebtContact} from '@/modules/Contact/screens/DebtDetail/useDebtContact';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import {useSession} from '@/modules/core/session/SessionContext';
import {getContactCountryCode} from './getContactCountryCode';
import {getContactNumber} from './getContactNumber';

/** What a reminder says, and to whom. */
export function useReminderInfo() {
  const {user, store} = useSession();
  const {country} = useGlobalContext();
  const {formatCurrency} = useFormatCurrency();
  const formatDay = useFormatStoreDay();
  const {contactId, contact, contactName} = useDebtContact();
  const {debts, payments, debtsCount} = useGetBalanceContactDebts(contactId).data;
  // Covers open debts alone, unlike the balance. sums can be missing, and the two amounts built
  // from it are then undefined.
  const {sums, owingSince} = useOpenDebts(contactId);

  // A contact without a country, or with the user's own, takes the user's prefix. A country id
  // that is not in the list gives undefined, and the number then goes out without a prefix.
  const countryCode = getContactCountryCode({
    userCountryId: user.country_id,
    contactCountryId: contact?.countryId,
    userCountryCode: country.code,
    countries: getCountries(),
  });

  // remainingDebt is rounded after the subtraction because binary fractions leave a tail: 0.3 -
  // 0.1 gives 0.19999999999999998. The store fields use ||, so an empty string also moves on to
  // the next choice.
  return {
    contactName,
    contactNumber: getContactNumber(contact?.phone, countryCode),
    dateOfLastDebt: owingSince ? formatDay(owingSince) : '',
    // The balance holds settled debts too: what is left of it is right, but not what it came to.
    debtAmount: sums && formatCurrency(sums.debts),
    debtsQuantity: debtsCount,
    partialPayment: sums && formatCurrency(sums.payments),
    remainingDebt: formatCurrency(roundMoney(debts - payments)),
    storeLogo: store.imageUrl || store.logo,
    storeName: store.name || 'tallimo-app',
  };
}

/*
 * Ties the names of the debt, payment, report and contact routes to their parameters, screens and
 * titles. The types say what a caller must pass, and the table says what is loaded and how the
 * header reads. Screens have options with a title, while sheets are declared without any. Titles
 * are fixed, taken from the debt in the parameters, or chosen by contact type through
 * `titledByType`.
 */
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import {named, titled, type FeatureRoutes, type GlobalHeaderProps} from '@/modules/core/navigation/routes';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import type {DateRangeType, SelectedDateRange} from '@/modules/Movements/types';
import type {ContactDebtsGroup} from './types';
import {readContactType} from './utils/readContactType';

/** 1 is a client, 2 a supplier. */
type ContactTypeParams = {contact_type_id?: number};

/**
 * The names here and in `contactRoutes` have to stay the same, so a new route needs an entry in
 * both.
 */
export type ContactParamList = {
  Debts:
    | {
        activeTab?: 'DEBTS_RECEIVABLE' | 'DEBTS_PAYABLE';
        topbarSearch?: string;
        /** False closes the search field of the top bar. */
        searchEnabled?: boolean;
      }
    | undefined;
  /**
   * The whole group travels along, not just an id, so the header can name the contact without
   * loading anything.
   */
  DebtDetail: {debt: ContactDebtsGroup};
  CreateGlobalPayment: {contactId: string};
  /**
   * Both ids are required, whereas a new payment needs only the transaction.
   */
  EditPayment: {transactionId: string; paymentId: string};
  /** `amount` is what the form starts with. */
  CreatePayment: {transactionId: string; amount?: string};
  reportsBottomSheet: undefined;
  reportsDownloadBottomSheet: {rangeDate?: SelectedDateRange; rangeType?: DateRangeType};

  /**
   * Among the contact screens, this one and `ImportContactV2` take a search text, and the same two
   * ask for a search icon in the header.
   */
  ContactV2: ContactTypeParams & {topbarSearch?: string};
  /**
   * The type may be left out, as may the parameters as a whole when the title is built:
   * `readContactType` gets whatever is there.
   */
  AddContactV2: ContactTypeParams;
  EditContactV2: ContactTypeParams & {contactId: string};
  ImportContactV2: ContactTypeParams & {topbarSearch?: string};
  ContactDetailV2: ContactTypeParams & {contactId: string};
  AddContactBottomSheetV2: ContactTypeParams;
  /**
   * Only the contact form can be named as origin; without it the sheet was opened from elsewhere
   * or the caller didn't say.
   */
  DeleteContactBottomSheetV2: ContactTypeParams & {contactId: string; origin?: 'contactForm'};
  /**
   * Apart from `contactId`, everything is required: whoever opens the sheet has to have the name,
   * phone and figures at hand.
   */
  ReminderBottomSheet: {
    contactId?: string;
    contactName: string;
    contactPhone: string;
    totalTransactions: number;
    totalPayments: number;
    paymentsNumber: number;
    /** Of the oldest debt that is known so far, in epoch milliseconds. */
    lastTransactionDate: number;
  };
};

/**
 * Each import stands inside a function, so a screen's module isn't loaded together with this
 * table. Moving an import to the top of the module would load that screen with it.
 */
export const contactRoutes: FeatureRoutes<ContactParamList> = {
  Debts: {component: lazyScreen(() => import('./screens/Debts/Debts'), 'Debts'), options: titled('debts.title')},
  DebtDetail: {
    component: lazyScreen(() => import('./screens/DebtDetail/DebtDetail'), 'DebtDetail'),
    // Falls back from the group's own name to that of its contact and then to an empty title. A
    // missing `contactName` with a contact called Ana gives "Ana", but an empty `contactName`
    // stays empty, since `??` only skips null and undefined.
    options: ({route}) => named(route.params.debt.contactName ?? route.params.debt.contact?.name ?? ''),
  },
  CreateGlobalPayment: {
    component: lazyScreen(() => import('./screens/CreateGlobalPayment/CreateGlobalPayment'), 'CreateGlobalPayment'),
    options: titled('debts.registerPayment'),
  },
  EditPayment: {
    component: lazyScreen(() => import('./screens/EditPayment/EditPayment'), 'EditPayment'),
    options: titled('payments.editTitle'),
  },
  CreatePayment: {
    component: lazyScreen(() => import('./screens/CreatePayment/CreatePayment'), 'CreatePayment'),
    options: titled('debts.registerPayment'),
  },
  reportsBottomSheet: lazySheet(() => import('./screens/ReportsBottomSheet/ReportsBottomSheet'), 'ReportsBottomSheet'),
  reportsDownloadBottomSheet: lazySheet(() => import('./screens/ReportsDownload/ReportsDownload'), 'ReportsDownload'),

  ContactV2: {
    component: lazyScreen(() => import('./screens/Contacts/LoadContact'), 'LoadContact'),
    options: titledByType('header', {hasSearchIcon: true}),
  },
  AddContactV2: {
    component: lazyScreen(() => import('./screens/AddContact/AddContact'), 'AddContact'),
    options: titledByType('contactForm.AddHeader'),
  },
  EditContactV2: {
    component: lazyScreen(() => import('./screens/EditContact/EditContact'), 'EditContact'),
    options: titledByType('contactForm.EditHeader'),
  },
  ImportContactV2: {
    component: lazyScreen(() => import('./screens/ImportContact/ImportContact'), 'ImportContact'),
    options: titledByType('contactForm.AddHeader', {hasSearchIcon: true}),
  },
  ContactDetailV2: {
    component: lazyScreen(() => import('./screens/ContactDetail/DetailContact'), 'DetailContact'),
    options: titledByType('contactDetail.header'),
  },
  AddContactBottomSheetV2: lazySheet(
    () => import('./screens/AddContactBottomSheet/AddContactBottomSheet'),
    'AddContactBottomSheet',
  ),
  DeleteContactBottomSheetV2: lazySheet(
    () => import('./screens/DeleteContactBottomSheet/DeleteContactBottomSheet'),
    'DeleteContactBottomSheet',
  ),
  ReminderBottomSheet: lazySheet(
    () => import('./screens/ReminderBottomSheet/ReminderBottomSheet'),
    'ReminderBottomSheet',
  ),
};

/**
 * Each key is looked up under both `client` and `provider`, so a new one needs two texts.
 */
type TitleKey = 'header' | 'contactForm.AddHeader' | 'contactForm.EditHeader' | 'contactDetail.header';

/** Clients and suppliers share the screens, but not the titles. */
function titledByType(key: TitleKey, more?: GlobalHeaderProps) {
  // Returns a function because the contact type is known only once a route is opened with its
  // parameters.
  return ({route}: {route: {params?: ContactTypeParams}}) => {
    // Whatever isn't a client gets the supplier's titles. A supplier with the key `header` leads
    // to `contactsV2.provider.header`.
    const contactType = readContactType(route.params) === CONTACT_TYPES.Client ? 'client' : 'provider';
    return titled(`contactsV2.${contactType}.${key}`, more);
  };
}

/*
 * Lists the contact screens and sheets as route records, with components from `placeholderScreen`.
 * The screens get a header whose title depends on the contact type in the route's parameters; the
 * sheets carry a name and a component only. The two parameter types keep both groups apart, and
 * each array accepts names from its own group.
 */
import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

/** 1 is a client, 2 a supplier. */
type ContactTypeParams = {contact_type_id?: number};

/**
 * Each screen takes an optional contact type, and those that edit or show one contact also require
 * its id.
 */
export type ContactsV2ParamList = {
  ContactV2: ContactTypeParams & {topbarSearch?: string};
  AddContactV2: ContactTypeParams;
  EditContactV2: ContactTypeParams & {contactId: string};
  ImportContactV2: ContactTypeParams & {topbarSearch?: string};
  ContactDetailV2: ContactTypeParams & {contactId: string};
};

/**
 * The sheets are kept out of `ContactsV2ParamList`, so their names don't fit into the array of
 * screens.
 */
export type ContactsV2ModalsParamList = {
  AddContactBottomSheetV2: ContactTypeParams;
  DeleteContactBottomSheetV2: ContactTypeParams & {contactId: string; origin?: 'contactForm'};
  ReminderBottomSheet: {
    contactId?: string;
    contactName: string;
    contactPhone: string;
    totalTransactions: number;
    totalPayments: number;
    paymentsNumber: number;
    /** In epoch milliseconds. */
    lastTransactionDate: number;
  };
};

/**
 * An array type doesn't notice a missing entry, so a name added to `ContactsV2ParamList` also has
 * to be added here by hand.
 */
export const contactsV2Routes: RouteRecord<keyof ContactsV2ParamList>[] = [
  {
    name: 'ContactV2',
    component: placeholderScreen('ContactV2'),
    options: titled('header', {hasSearchIcon: true}),
  },
  {
    name: 'AddContactV2',
    component: placeholderScreen('AddContactV2'),
    options: titled('contactForm.AddHeader'),
  },
  {
    name: 'EditContactV2',
    component: placeholderScreen('EditContactV2'),
    options: titled('contactForm.EditHeader'),
  },
  {
    name: 'ImportContactV2',
    component: placeholderScreen('ImportContactV2'),
    options: titled('contactForm.AddHeader', {hasSearchIcon: true}),
  },
  {
    name: 'ContactDetailV2',
    component: placeholderScreen('ContactDetailV2'),
    options: titled('contactDetail.header'),
  },
];

/**
 * No options here: `titled` is used for the screens alone.
 */
export const contactsV2ModalsRoutes: RouteRecord<keyof ContactsV2ModalsParamList>[] = [
  {name: 'AddContactBottomSheetV2', component: placeholderScreen('AddContactBottomSheetV2')},
  {name: 'DeleteContactBottomSheetV2', component: placeholderScreen('DeleteContactBottomSheetV2')},
  {name: 'ReminderBottomSheet', component: placeholderScreen('ReminderBottomSheet')},
];

/** Clients and suppliers share the screens, but not the titles. */
function titled(key: string, more?: {hasSearchIcon: boolean}) {
  // The text is translated when the options are read, not when the module loads, since the texts
  // may not be there that early.
  return ({route}: {route: {params?: ContactTypeParams}}) => {
    // A missing type, or missing parameters, count as 1, a client; any other number than 1 gives
    // the supplier's title. No parameters and the key `header` lead to `contactsV2.client.header`,
    // while type 2 leads to `contactsV2.provider.header`.
    const contactType = (route.params?.contact_type_id ?? 1) === 1 ? 'client' : 'provider';
    const title = t(`contactsV2.${contactType}.${key}`);
    return {title, globalHeaderProps: {isSimpleHeader: true, title, ...more}};
  };
}

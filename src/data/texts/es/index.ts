/*
 * Gathers the Spanish text sections into one object. Each section keeps its export name, which
 * becomes the first segment of a lookup key: `menu.commons.logout` is found in the `commons` group
 * inside `menu`, not in the top-level `commons` section.
 */
import {auth} from './auth';
import {commons} from './commons';
import {contacts} from './contacts';
import {contactsV2} from './contactsV2';
import {debts} from './debts';
import {digitalMenu} from './digitalMenu';
import {employees} from './employees';
import {home} from './home';
import {inventory} from './inventory';
import {menu} from './menu';
import {movements} from './movements';
import {onboarding} from './onboarding';
import {payments} from './payments';
import {permissions} from './permissions';
import {print} from './print';
import {profile} from './profile';
import {statistics} from './statistics';
import {stores} from './stores';
import {transactions} from './transactions';
import {virtualAssistant} from './virtualAssistant';
import {welcome} from './welcome';
import {writes} from './writes';

/**
 * A section can be reached through this object only when it is both imported above and listed
 * here. The shorthand properties tie the key to the export name, so renaming an export also
 * changes every key that starts with it. The order of the entries doesn't matter for lookups.
 */
export const esResources = {
  inventory,
  employees,
  onboarding,
  digitalMenu,
  commons,
  payments,
  debts,
  transactions,
  movements,
  stores,
  contacts,
  print,
  home,
  menu,
  profile,
  contactsV2,
  welcome,
  permissions,
  auth,
  virtualAssistant,
  statistics,
  writes,
};

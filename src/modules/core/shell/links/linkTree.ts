import type {LinkingOptions, PathConfigMap} from '@react-navigation/native';
import {WALLET_LINKING_ROUTES} from '@/legacy-microfrontends/Wallet/walletRoutes';
import {AuthRoutesPath} from '@/modules/core/navigation/AuthRoutes';
import {NAVIGATION_ORIGINS} from '@/modules/core/navigation/navigationOrigins';

const CONTACTS = 'contacts/:contact_type_id';
const STATS = 'stats/:showNavBar/:fromLocation';
const NEW_STORE = 'newStore';
const EDIT_STORE = 'editStore/:activeTab';

const linkFrom = (origin: string) => ({link: (type: string) => ({type, origin})});

const screens: PathConfigMap<object> = {
  NEW_HELP: {path: 'NEW_HELP', screens: {NEW_HELP: 'NEW_HELP'}},
  ...WALLET_LINKING_ROUTES,
  Welcome: AuthRoutesPath.Welcome,
  WelcomeTabs: {
    screens: {
      Home: {
        path: 'home/attributions/:attributionId',
        screens: {
          Home: 'homeMain/:openOption',
          Profile: {path: 'profile', screens: {Contacts: CONTACTS, Stats: STATS}},
          EditStore: EDIT_STORE,
        },
      },
      Balance: {
        path: 'balance',
        screens: {
          Balance: 'Semanal/:downloadOptions',
          EditStore: EDIT_STORE,
          NewSale: {path: 'newSale/:link', parse: linkFrom(NAVIGATION_ORIGINS.BALANCE)},
          ProductsCheck: {path: 'productsCheck/:link', parse: {link: () => true}},
          Profile: {path: 'profile', screens: {Contacts: CONTACTS, NewStore: NEW_STORE, Stats: STATS}},
        },
      },
      Debts: {
        path: 'debts',
        screens: {
          NewTransactionDebt: {path: 'newTransactionDebt/:link', parse: linkFrom(NAVIGATION_ORIGINS.DEBT)},
        },
      },
      Inventory: 'inventory',
      Profile: {path: 'profile', screens: {Contacts: CONTACTS, NewStore: NEW_STORE}},
    },
  },
  DetailBanner: 'WelcomeTabs/DetailBanner',
  B2BBuyerExperienceDetail: {
    path: 'B2BBuyerExperienceDetail',
    screens: {B2BBuyerExperienceDetail: 'b2bdetail/:isDeepLink/:detailId'},
  },
  B2BBuyerExperience: {path: 'B2BBuyerExperience', screens: {B2BBuyerExperience: 'b2bexp/:isDeepLink'}},
  B2BRetailers: {path: 'B2BRetailers', screens: {B2BRetailers: '/:directions/:idItem?'}},
  Inbox: {path: 'Inbox', screens: {AlertInbox: '/:id?'}},
  Stats: 'stats',
  employees: 'employees',
  ContactV2: {path: 'contact/:contact_type_id', parse: {contact_type_id: Number}},
  NewStore: NEW_STORE,
  EditStore: EDIT_STORE,
};

/** Which screen each link path opens. A page that isn't a tab gets the tabs beneath it. */
export const linkTree: LinkingOptions<object>['config'] = {initialRouteName: 'WelcomeTabs' as never, screens};

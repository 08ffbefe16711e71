import type {LinkingOptions, PathConfigMap} from '@react-navigation/native';
import {AuthRoutesPath} from '@/modules/core/navigation/AuthRoutes';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {ExternalTallimoModules} from '../embedded/ExternalTallimoModules';

const {Client, Provider} = CONTACT_TYPES;

const HOME = 'home/attributions/:attributionId';
const BALANCE = 'balance';

/** Older links look for some pages below the tab that they were opened from. */
const belowTabs = (path: string) => [`${HOME}/${path}`, `${BALANCE}/${path}`];

/** Whatever else a link looks for below a page opens the page itself. */
const withAllBelow = (path: string) => ({path, alias: [`${path}/*`]});

const screens: PathConfigMap<Screens> = {
  ...ExternalTallimoModules.deeplink,
  Welcome: AuthRoutesPath.Welcome,
  WelcomeTabs: {
    screens: {
      // A link can't bring the banner that it names, but Home has them all.
      Home: {path: HOME, alias: [`${HOME}/*`, 'WelcomeTabs/DetailBanner']},
      Balance: withAllBelow(BALANCE),
      Debts: withAllBelow('debts'),
      Inventory: 'inventory',
    },
  },
  B2BBuyerExperience: {
    path: 'B2BBuyerExperience',
    alias: ['B2BBuyerExperience/*', 'B2BBuyerExperienceDetail', 'B2BBuyerExperienceDetail/*'],
  },
  B2BRetailers: 'B2BRetailers/:directions?/:idItem?',
  Inbox: {path: 'Inbox', screens: {AlertInbox: '/:id?'}},
  Profile: {path: 'profile', alias: belowTabs('profile')},
  Stats: {path: 'stats', alias: belowTabs('profile/stats/*')},
  employees: 'employees',
  ContactV2: {
    path: 'contact/:contact_type_id',
    alias: ['profile/contacts/:contact_type_id', ...belowTabs('profile/contacts/:contact_type_id')],
    // There are no other contacts, whatever the link says.
    parse: {contact_type_id: (type) => (Number(type) === Provider ? Provider : Client)},
  },
  NewStore: {path: 'newStore', alias: ['profile/newStore', ...belowTabs('profile/newStore')]},
  EditStore: {path: 'editStore/:activeTab', alias: belowTabs('editStore/:activeTab')},
};

/** Which screen each link path opens. A page that isn't a tab gets the tabs beneath it. */
export const linkTree: LinkingOptions<Screens>['config'] = {initialRouteName: 'WelcomeTabs', screens};

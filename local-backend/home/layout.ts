import {COUNTRIES} from '@/modules/core/tables/countries';
import {isManager} from '@/modules/core/tables/roles';
import {sumDebts} from '../books/debts';
import {getLanguage} from '../books/languages';
import {isRestaurant} from '../books/storeTypes';
import {SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {getTerminal} from '../wallet/wallet';
import {listBanners} from './banners';
import {homeTexts, type HomeTexts} from './texts';

interface HomeSection {
  id: string;
  uiType: string;
  offlineSupport: boolean;
  data: object;
  blocks: HomeSection[] | null;
}

type Action = keyof HomeTexts['actions'];

interface HomeVisit {
  country: number;
  /** Where the pages of this back end are, seen from the app. */
  origin: string;
  hasAssistant: boolean;
  /** Somebody who still has the first tasks to do. */
  isNewcomer: boolean;
}

/** These open what is on the device too. */
const OFFLINE: Action[] = ['stock', 'see_menu', 'debts', 'clients', 'providers'];

const section = (id: string, uiType: string, data: object = {}, blocks: HomeSection[] | null = null): HomeSection => ({
  id,
  uiType,
  offlineSupport: blocks !== null,
  data,
  blocks,
});

/** What the Home tab shows to somebody in their store, from top to bottom. */
export function createHome(db: Database, member: Member, visit: HomeVisit) {
  const {storeId, role, permissions} = member;
  const {country, origin, hasAssistant, isNewcomer} = visit;
  const texts = homeTexts[getLanguage(country)];
  const servesFood = isRestaurant(db, storeId);
  const runsStore = isManager(role);
  const knowsBusiness = permissions.includes('SHOW_BUSINESS_INFO');
  const hasWallet = runsStore && getTerminal(db, storeId) !== undefined;
  const {contacts: debtors} = sumDebts(db, member, SALE);

  const createCards = (uiType: string, actions: Partial<Record<Action, object | false>>) =>
    (Object.keys(actions) as Action[])
      .filter((key) => actions[key])
      .map((key, index) => ({
        ...section(`${key}_card`, uiType, {id: index + 1, key, title: texts.actions[key], ...actions[key]}),
        offlineSupport: OFFLINE.includes(key),
      }));

  const shortcuts = createCards('quick_access', {
    sale: {type: 'primary'},
    expense: {type: 'default'},
    [servesFood ? 'see_menu' : 'stock']: permissions.includes('SHOW_INVENTORY') && {type: 'default'},
    sale_history: hasWallet && {type: 'default'},
  });
  const suggestions = createCards('suggested_action', {
    tables: servesFood && {},
    debts: debtors > 0 ? {tagLabel: texts.debtors(debtors), tagColor: 'warning'} : {},
    statistics: {},
    [servesFood ? 'digital_menu' : 'virtual_catalog']: knowsBusiness && {},
    clients: {},
    providers: {},
    employees: runsStore && {},
    my_money: hasWallet && {},
    datafono: country === COUNTRIES.COLOMBIA && !hasWallet && {},
    virtual_assistant: hasAssistant && {url: `${origin}/assistant`},
  });
  const banners = runsStore ? listBanners(db, member, texts, origin) : [];

  return [
    ...(isNewcomer ? [createChecklist(texts)] : []),
    section('quick_access_section', 'home_quick_access', {}, shortcuts),
    section(
      'advertising_banner_section',
      'home_banners',
      {},
      banners.map((banner) => section(`${banner.id}_banner`, 'home_banner', banner)),
    ),
    ...(hasSold(db, storeId) ? [section('statistics_section', 'home_statistics')] : []),
    section('suggested_section', 'home_suggested', {}, suggestions),
  ];
}

function createChecklist({checklist: {title, subtitle, ...tasks}}: HomeTexts) {
  const routes = {
    create_product: 'CreateProductDrawer',
    create_sale: 'NewSaleBottomSheet',
    create_expense: 'TransactionNewExpense',
  } as const;
  const types = Object.keys(routes) as (keyof typeof routes)[];
  return section('onboarding_section', 'onboarding_widget', {
    title,
    subtitle,
    tasks: types.map((type) => ({type, title: tasks[type], navigateTo: routes[type]})),
  });
}

const hasSold = (db: Database, storeId: string) =>
  Boolean(
    db.get(
      `SELECT id FROM transactions WHERE storeId = :storeId AND deletedAt IS NULL AND transactionTypeId = ${SALE} LIMIT 1`,
      {storeId},
    ),
  );

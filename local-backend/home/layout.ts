import {COUNTRIES} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {isRestaurant} from '../books/storeTypes';
import {SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {sumDebts} from '../routes/debts';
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

export interface HomeVisit {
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
export function createHome(db: Database, member: Member, {country, origin, hasAssistant, isNewcomer}: HomeVisit) {
  const {storeId, role, permissions} = member;
  const texts = homeTexts[country === COUNTRIES.BRASIL ? 'pt' : 'es'];
  const servesFood = isRestaurant(db, storeId);
  const isManager = role === ROLE.OWNER || role === ROLE.ADMIN;
  const {contacts: debtors} = sumDebts(db, member, SALE);
  const hasSales = hasSold(db, storeId);
  const banners = isManager ? listBanners(db, member, texts, origin) : [];

  const shortcuts: Action[] = ['sale', 'expense'];
  if (permissions.includes('SHOW_INVENTORY')) shortcuts.push(servesFood ? 'see_menu' : 'stock');

  const offers: Record<string, boolean> = {
    tables: servesFood,
    debts: true,
    statistics: true,
    virtual_catalog: !servesFood && permissions.includes('SHOW_BUSINESS_INFO'),
    digital_menu: servesFood && permissions.includes('SHOW_BUSINESS_INFO'),
    clients: true,
    providers: true,
    employees: isManager,
    datafono: country === COUNTRIES.COLOMBIA,
    virtual_assistant: hasAssistant,
  } satisfies Partial<Record<Action, boolean>>;
  const more: Partial<Record<Action, object>> = {
    debts: debtors > 0 ? {tagLabel: texts.debtors(debtors), tagColor: 'warning'} : {},
    virtual_assistant: {url: `${origin}/assistant`},
  };
  const suggestions = (Object.keys(offers) as Action[]).filter((key) => offers[key]);

  const describe = (key: Action, index: number) => ({id: index + 1, key, title: texts.actions[key]});
  return [
    ...(isNewcomer ? [createChecklist(texts)] : []),
    section(
      'quick_access_section',
      'home_quick_access',
      {},
      shortcuts.map((key, index) => ({
        ...section(`${key}_access`, 'quick_access', {
          ...describe(key, index),
          type: index === 0 ? 'primary' : 'default',
        }),
        offlineSupport: OFFLINE.includes(key),
      })),
    ),
    section(
      'advertising_banner_section',
      'home_banners',
      {},
      banners.map((banner) => section(`${banner.id}_banner`, 'home_banner', banner)),
    ),
    ...(hasSales ? [section('statistics_section', 'home_statistics')] : []),
    section(
      'suggested_section',
      'home_suggested',
      {},
      suggestions.map((key, index) => ({
        ...section(`${key}_suggested`, 'suggested_action', {...describe(key, index), ...more[key]}),
        offlineSupport: OFFLINE.includes(key),
      })),
    ),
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

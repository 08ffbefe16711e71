import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {posLink} from '@/modules/core/webView/posLink';
import {extraIncome, type HomeTarget} from '@/modules/HomeV2/sections/homeTargets';

/** Where each suggestion leads. */
export const SuggestedActions = {
  add_clients: {screen: 'AddContactV2', navigationParams: {contact_type_id: CONTACT_TYPES.Client}},
  buy_product: {screen: 'B2BRetailers', navigationParams: {}},
  cell_recharge: extraIncome('mobile-operators'),
  collected_money: {screen: 'Wallet'},
  create_sell: {screen: 'NewSaleBottomSheet', navigationParams: {origin: 'Home'}},
  create_store: {screen: 'NewStore'},
  datafono: {screen: 'DetailBanner', navigationParams: {externalLink: posLink}},
  expense: {screen: 'TransactionNewExpense'},
  pay_bill: extraIncome('public-services'),
  promotions: {screen: 'B2BRetailers', navigationParams: {directions: 'discounts'}},
  reward: {screen: 'GAMIFICATION'},
  sport_bet: extraIncome('bets'),
  statistics: {screen: 'Stats', navigationParams: {showNavbar: false, fromLocation: 'home'}},
  streaming: extraIncome('subscriptions'),
  upload_inventory: {screen: 'CreateProductPage'},
  debts: {screen: 'Debts'},
  clients: {screen: 'ContactV2', navigationParams: {contact_type_id: CONTACT_TYPES.Client}},
  providers: {screen: 'ContactV2', navigationParams: {contact_type_id: CONTACT_TYPES.Provider}},
  tables: {screen: 'Tables'},
  extra_income: extraIncome(),
  my_money: {screen: 'Wallet'},
  employees: {screen: 'employees'},
  virtual_catalog: {screen: 'MenuConfig', navigationParams: {headerTranslation: 'digitalMenu.virtualCatalog'}},
  digital_menu: {screen: 'MenuConfig', navigationParams: {headerTranslation: 'digitalMenu.digitalMenu'}},
  orders: {screen: 'OrderSC', navigationParams: {screen: 'OrdersHome', redirectTo: null}},
  virtual_assistant: {screen: 'VirtualAssistant'},
} satisfies Record<string, HomeTarget>;

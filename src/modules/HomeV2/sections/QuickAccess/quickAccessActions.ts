import {extraIncome, type HomeTarget} from '@/modules/HomeV2/sections/homeTargets';

/** Where each card leads. */
export const quickAccessActions = {
  generate_incomes: extraIncome(),
  promos: {screen: 'B2BRetailers', navigationParams: {directions: 'discounts'}},
  purchases: {screen: 'B2BBuyerExperience'},
  buy_product: {screen: 'B2BRetailers', navigationParams: {}},
  sale_history: {screen: 'Wallet'},
  expense: {screen: 'TransactionNewExpense'},
  sale: {screen: 'NewSaleBottomSheet', navigationParams: {origin: 'Home'}},
  recharge: extraIncome('mobile-operators'),
  recharge_account: extraIncome('recharges'),
  stock: {screen: 'Inventory'},
  streaming: extraIncome('subscriptions'),
  see_menu: {screen: 'Inventory'},
} satisfies Record<string, HomeTarget>;

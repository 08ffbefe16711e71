import type {IconName} from 'native-ui-kit';

const icons: Record<string, IconName> = {
  balance: 'BarChartIcon',
  debts: 'ReminderListIcon',
  inventory: 'PackageIcon',
  shop: 'ShopIcon',
  wallet: 'WalletIcon',
  dollarsign: 'MoneyIcon',
  delivery: 'ShippingCar',
  b2b: 'CartIcon',
  people: 'UsersGroup',
  userbusiness: 'WorkingIcon',
  userperson: 'User',
  deleteaccount: 'TrashCanIcon',
  ie: 'CoinsIcon',
  pos: 'DataphoneIcon',
  compensations: 'HandMoney',
};

/** The pictogram that the back end means for a category, whatever the case of its key. */
export const getIconPath = (key = ''): IconName => icons[key.toLowerCase()] ?? 'HelpIcon';

/*
 * Gives each kind of detail row its icon in one place; the client icon serves for providers too.
 */
import {
  BarChartIcon,
  CalendarIcon,
  CashIcon,
  CoinsIcon,
  LabelIcon,
  PackageIcon,
  User,
  UsersGroup,
  WalletIcon,
} from 'native-ui-kit/icons/outlines';

export const transactionDetailIcons = {
  cash: CashIcon,
  coins: CoinsIcon,
  calendar: CalendarIcon,
  client: User,
  wallet: WalletIcon,
  employees: UsersGroup,
  box: PackageIcon,
  category: LabelIcon,
  profit: BarChartIcon,
};

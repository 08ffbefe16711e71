import type {ParseKeys, TOptions} from 'i18next';
import {resPx, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';
import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';

/** What money is spent on, in the order in which it is offered. */
export function useExpenseCategories() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.categoriesTypes'});
  const {neutrals, semantic, primary, cyan, purple} = useTheme().theme.colors;
  const {success, warning, danger, info} = semantic;

  type TextKey = ParseKeys<'translation', TOptions, 'transactions.categoriesTypes'>;
  const describe = (id: ExpenseCategoryType, text: TextKey, icon: AppIconName, color: string) => ({
    id,
    title: t(text),
    icon: <AppIcon name={icon} size={resPx(20)} />,
    color,
  });
  const expenseCategories = [
    describe(ExpenseCategoryType.ServicesPublic, 'SERVICES_PUBLIC', 'services', warning.warning_700),
    describe(ExpenseCategoryType.ProductInsumos, 'PRODUCT_INSUMOS', 'product', info.info_500),
    describe(ExpenseCategoryType.Rent, 'RENT', 'rent', neutrals.gray_800),
    describe(ExpenseCategoryType.Payroll, 'PAYROLL', 'payroll', success.success_500),
    describe(
      ExpenseCategoryType.AdministrativeExpenses,
      'ADMINISTRATIVE_EXPENSES',
      'administrative',
      warning.warning_500,
    ),
    describe(ExpenseCategoryType.Advertising, 'ADVERTISING', 'advertising', primary.primary_600),
    describe(ExpenseCategoryType.Transport, 'TRANSPORT', 'transport', cyan[500]),
    describe(ExpenseCategoryType.Maintenance, 'MAINTENANCE', 'maintenance', purple[900]),
    describe(ExpenseCategoryType.FurnitureOrMachinery, 'FURNITURE_OR_MACHINERY', 'machinery', danger.danger_700),
    describe(ExpenseCategoryType.Others, 'OTHERS', 'others', primary.primary_400),
  ];

  return {
    expenseCategories,
    getExpenseCategoryById: (id: string) => expenseCategories.find((category) => category.id === id),
  };
}

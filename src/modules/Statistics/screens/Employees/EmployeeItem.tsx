/*
 * Draws one row of the employees list: a medal chip for a star employee, then the name, the amount
 * sold and the number of products sold.
 */
import {Typography} from 'native-ui-kit';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {Chip} from '@/modules/Statistics/components/Chip';
import {StatRow} from '@/modules/Statistics/components/StatRow';
import type {EmployeeSales} from '@/modules/Statistics/types';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

interface EmployeeItemProps {
  item: EmployeeSales;
  testID?: string;
}

/** What one employee sold. */
export const EmployeeItem = memo(function EmployeeItem({item, testID = 'employee-item'}: EmployeeItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  // Missing totals count as 0, so an employee without sales gets a complete row. The quantity goes
  // to the translation twice: as count, a plain number from which i18next picks singular or
  // plural, and as units, the formatted text.
  const {name, totalSales = 0, totalQuantitySales = 0, isStarEmployee} = item;

  return (
    <StatRow testID={testID}>
      {isStarEmployee && (
        <Chip
          variant="yellow"
          icon="medal"
          text={t('employeesStats.starEmployee')}
          testID={`${testID}-star-employee`}
        />
      )}
      <Typography fontWeight="800" testID={`${testID}-name`}>
        {name}
      </Typography>
      <Typography testID={`${testID}-total-sales`}>{formatCurrency(totalSales)}</Typography>
      <Typography variant="s" testID={`${testID}-quantity-label`}>
        {t('employeesTable.totalProductsSold', {count: totalQuantitySales, units: formatQuantity(totalQuantitySales)})}
      </Typography>
    </StatRow>
  );
});

import type {StoreEmployee} from '@/modules/Employees/types';

/** Gives employees with a share of their own that one, and the others equal parts of what is left. */
export function shareTips(amount: number, employees: StoreEmployee[]) {
  const ownShares = employees.flatMap(({tipPercentage = 0}) => (tipPercentage > 0 ? [tipPercentage] : []));
  const left = Math.max(
    ownShares.reduce((rest, share) => rest - share, 1),
    0,
  );
  const equalShare = left / (employees.length - ownShares.length);

  return employees.map((employee) => {
    const {tipPercentage: ownShare = 0} = employee;
    const tipPercentage = ownShare > 0 ? ownShare : equalShare;
    return {...employee, tipPercentage, tipAmount: amount * tipPercentage};
  });
}

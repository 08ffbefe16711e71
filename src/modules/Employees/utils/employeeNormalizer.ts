import type {StatusLabel, StoreEmployee} from '@/modules/Employees/types';
import {getRoleLabel} from './getRoleLabel';

export interface StoreEmployeeDto {
  employee: StoreEmployee;
  enabled: boolean;
}

const STATUS_LABELS: Record<number, StatusLabel | undefined> = {1: 'pending', 2: 'active'};

/** The back end takes no null back, with which it fills what it doesn't know. */
const withoutNulls = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null)) as Fields;

export const employeeNormalizer = ({employee, enabled}: StoreEmployeeDto): StoreEmployee => ({
  ...withoutNulls(employee),
  enabled,
  roleLabel: getRoleLabel(employee.role),
  statusLabel: STATUS_LABELS[employee.status ?? 0] ?? 'none',
});

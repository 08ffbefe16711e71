import type {StatusLabel, StoreEmployee} from '@/modules/Employees/types';
import {getRoleLabel} from './getRoleLabel';

export interface StoreEmployeeDto {
  employee: StoreEmployee;
  enabled: boolean;
}

const STATUS_LABELS: Record<number, StatusLabel | undefined> = {1: 'pending', 2: 'active'};

export const employeeNormalizer = ({employee, enabled}: StoreEmployeeDto): StoreEmployee => ({
  ...employee,
  enabled,
  roleLabel: getRoleLabel(employee.role),
  statusLabel: STATUS_LABELS[employee.status ?? 0] ?? 'none',
});

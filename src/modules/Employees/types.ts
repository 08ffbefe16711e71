export interface StoreEmployee {
  /** Absent until the employee is saved. */
  id?: string;
  userId?: string;
  name: string;
  /** With the country's dial code. */
  phone: string;
  numberPhone?: string;
  role: number;
  status?: number;
  permissions: string[];
  tipPercentage?: number;
  enabled?: boolean;
  roleLabel?: string;
  statusLabel?: string;
}

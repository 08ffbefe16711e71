export type TaskType = 'create_product' | 'create_sale' | 'create_expense';

/** What a finished first task tells the drawer that congratulates on it. */
export interface TaskMetadata {
  totalAmount?: number;
  productName?: string;
  previousQuantity?: number;
  newQuantity?: number;
  withProducts?: boolean;
}

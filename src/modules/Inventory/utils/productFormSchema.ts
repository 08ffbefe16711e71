/*
 * Builds the zod schema of the product form, with messages already translated. The kind of shop
 * and the presence of combinations decide which amounts are required.
 */
import type {TFunction} from 'i18next';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';

interface SchemaOptions {
  t: TFunction;
  isRestaurant: boolean;
  /**
   * Resolves to true for a name that is taken. Being asynchronous, it needs the schema's async
   * parse; an empty name aborts before it is asked.
   */
  verifyProductNameExists: (name: string) => Promise<boolean>;
  /** Combinations have prices and stocks of their own. */
  hasVariants?: boolean;
  /** May have been sold below zero, and then stays so until somebody counts it. */
  knownStock?: number;
}

export function getValidationSchema({
  t,
  isRestaurant,
  verifyProductNameExists,
  hasVariants = false,
  knownStock,
}: SchemaOptions) {
  const required = t('inventory.createProduct.createForm.errors.required');
  const nameExists = t('inventory.createProduct.createForm.errors.productNameExists');
  // Accepts both ends, 0 and LARGEST_AMOUNT. Price, cost and a counted stock share it.
  const amount = z
    .number({error: required})
    .min(0, t('inventory.createProduct.createForm.errors.positiveNumberValue'))
    .max(LARGEST_AMOUNT, t('transactions.validations.amountMax'));

  // With a known stock of -3, -3 passes through the literal but -2 fails. Restaurants need a price
  // even with combinations.
  return z.object({
    name: z
      .string()
      .trim()
      .min(1, {error: required, abort: true})
      .refine(async (name) => !(await verifyProductNameExists(name)), nameExists),
    price: isRestaurant || !hasVariants ? amount : amount.optional(),
    cost: amount.optional(),
    category: z.object({id: z.string(), name: z.string().trim()}).optional(),
    image: z.object({uri: z.string(), type: z.string().optional(), fileName: z.string().trim().optional()}).optional(),
    description: z.string().trim(),
    isVisible: z.boolean(),
    stock: isRestaurant || hasVariants ? z.number().optional() : amount.or(z.literal(knownStock)).optional(),
    sku: z.string().trim(),
  });
}

export type ProductFormValues = z.output<ReturnType<typeof getValidationSchema>>;

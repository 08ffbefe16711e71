import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import {TransactionOrigin} from '@/modules/Transactions/transactionEnumerations';
import {CASH, CREDIT, EXPENSE, IN_PROGRESS, NEQUI, REJECTED, TERMINAL} from '../../books/transactions';
import {idOf} from './chance';
import type {Books, Entry} from './Entry';
import {payAtTerminal} from './terminal';
import {during} from './time';

export const SHOP_TERMINAL = '80012345';

/** One of each kind that a screen of its own shows: debts, charges by card terminal, an order from the menu. */
export function listSpecialEntries({ownerId, sellerIds: [luis]}: Books): Entry[] {
  const owed = (client: string, value: number, daysAgo: number, description: string) => ({
    contactId: idOf(client),
    paymentTypeId: CREDIT,
    value,
    description,
    date: during(daysAgo, 0.6),
    userId: ownerId,
  });
  const payment = (value: number, daysAgo: number, paymentTypeId: number = CASH) => ({
    value,
    paymentTypeId,
    date: during(daysAgo, 0.4),
  });
  const bought = {transactionTypeId: EXPENSE, spendCategoryId: SPEND_CATEGORY_TYPES.PRODUCT_INSUMOS};
  const charge = {paymentTypeId: TERMINAL, userId: ownerId, originId: TransactionOrigin.MPOS};
  const card = {terminal_id: SHOP_TERMINAL, tdc_last: '4821'};

  return [
    owed('Marta Gómez', 45_000, 3, 'Mercado de la semana'),
    {...owed('Jorge Cárdenas', 38_500, 12, 'Mercado'), payments: [payment(15_000, 6, NEQUI)]},
    owed('Doña Rosa Peña', 12_000, 20, 'Leche y pan'),
    owed('Doña Rosa Peña', 8_500, 9, 'Huevos'),
    owed('Doña Rosa Peña', 21_000, 2, 'Mercado'),
    {
      ...owed('Taller El Cambio', 120_000, 25, 'Refrigerios del mes'),
      payments: [payment(40_000, 15), payment(30_000, 4)],
    },
    {...owed('Luz Dary Mejía', 30_000, 30, 'Mercado'), payments: [payment(30_000, 10)]},
    {...owed('Andrés Felipe Rojas', 16_200, 5, 'Gaseosas'), userId: luis},
    {...owed('Yolanda Castaño', 25_000, 8, 'Cumpleaños'), userId: luis, payments: [payment(25_000, 2)]},
    owed('Camilo Ortiz', 60_000, 610, 'Saldo del cuaderno anterior'),
    {...owed('Distribuidora El Trigal', 380_000, 14, 'Pedido de granos'), ...bought, payments: [payment(150_000, 7)]},
    {...owed('Lácteos del Valle', 96_000, 4, 'Pedido de lácteos'), ...bought},

    {
      ...charge,
      date: during(1, 0.35),
      value: 84_000,
      description: 'Venta con datáfono',
      ...payAtTerminal(84_000, SHOP_TERMINAL, 4_518),
    },
    {
      ...charge,
      date: during(1, 0.55),
      value: 32_000,
      description: 'Venta con datáfono',
      transactionStatusId: REJECTED,
      paymentsData: card,
    },
    {
      ...charge,
      date: during(1, 0.75),
      value: 27_500,
      description: 'Venta con datáfono',
      transactionStatusId: IN_PROGRESS,
      paymentsData: card,
    },
    {
      date: during(1, 0.8),
      userId: ownerId,
      value: 23_700,
      description: 'Pedido del catálogo',
      originId: TransactionOrigin.SHOP,
      contactId: idOf('Patricia Núñez'),
      paymentTypeId: NEQUI,
    },
    {
      date: during(1, 0.9),
      userId: ownerId,
      value: 11_880,
      description: '2 Arroz 500 g, 1 Medias (Negro / L)',
      discounts: [{id: idOf('discount'), name: 'discount', value: 0.1}],
      lines: [
        {productId: idOf('Arroz 500 g at Tienda Sol'), name: 'Arroz 500 g', price: 2_600, cost: 2_050, amount: 2},
        {
          productId: idOf('Medias'),
          variantId: idOf('Medias Negro L'),
          name: 'Negro / L',
          price: 8_000,
          cost: 5_000,
          amount: 1,
          data: {productName: 'Medias'},
        },
      ],
    },
  ];
}

import {COUNTRIES as COUNTRY_IDS} from 'native-ui-kit';
import {numericEnum} from '@/modules/core/tables/numericEnum';
import {paymentTypeIds, transactionStatusIds} from '@/modules/core/tables/transactionIds';

// Numbers and names that the back ends use for transactions, taxes, the payments service and the online catalogue.

interface Option {
  id: number;
  name: string;
}

const options = (names: Record<number, string>): Option[] =>
  Object.entries(names).map(([id, name]) => ({id: Number(id), name}));

// Transactions

export const TRANSACTION_TYPE_ID = numericEnum({VENTAS: 1, GASTOS: 2});
export const TRANSACTION_STATUS_ID = numericEnum(transactionStatusIds);
export const TRANSACTION_TYPES = numericEnum({SALE: 1, SPEND: 2, ORDER: 3, ANONYMOUS_ORDER: 4});

// These two count from 0, unlike the ids of the back end.
export const TRANSACTION_TYPE = numericEnum({SALE: 0, EXPENSE: 1});
export const TRANSACTION_STATUS = numericEnum({PAID: 0, DEBT: 1});

export const transaction_types = {
  [TRANSACTION_TYPE.SALE]: {name: 'Venta', id: 1},
  [TRANSACTION_TYPE.EXPENSE]: {name: 'Gasto', id: 2},
};
export const transaction_types_personal = {
  [TRANSACTION_TYPE.SALE]: {name: 'Ingreso', id: 1},
  [TRANSACTION_TYPE.EXPENSE]: {name: 'Pago', id: 2},
};

export const PAYMENT_TYPES = numericEnum(paymentTypeIds);

export const DELIVERY_TYPE = {HOME_DELIVERY: 'HOME_DELIVERY', STORE_PICKUP: 'STORE_PICKUP'} as const;
export const OriginTypes = {SALE: 'SALE', EXPENSE: 'EXPENSE'} as const;

export const transactionStatus = options({1: 'paid', 2: 'debt'});
export const transactionTypes = options({1: 'Venta', 2: 'Gasto'});
export const transactionTypesPersonal = options({1: 'Ingreso', 2: 'Pago'});
export const transactionTypesInternalization = options({1: 'sale', 2: 'expense', 3: 'order', 4: 'anonymous order'});
export const paymentTypes = options({
  1: 'cash',
  2: 'card',
  4: 'bank_transfer',
  5: 'other',
  6: 'debt',
  7: 'payment_link',
  8: 'shop',
  12: 'mpos',
  13: 'nequi',
  14: 'daviplata',
});
export const transactionOrigin = options({
  1: 'App',
  2: 'Shop',
  3: 'Payments',
  4: 'Tallimo_Web',
  5: 'Shop_App',
  6: 'Shop_Ap_To_Tallimo_App',
  7: 'Tallimo_App_To_Shop_App',
});

// People

export const contactTypes = options({1: 'Cliente', 2: 'Proveedor'});
export const userTypes = options({1: 'Natural', 2: 'Jurídica'});
export const userStatus = options({1: 'Activo'});
export const NoInformation = 'No Information';

// Taxes and tips

export const IVA_VALUE = numericEnum({SIN_IVA: 1, IVA_5: 2, IVA_19: 3});
export const IvaValueMap = {
  [IVA_VALUE.SIN_IVA]: {name: 'Sin IVA', value: 0},
  [IVA_VALUE.IVA_5]: {name: 'IVA 5%', value: 0.05},
  [IVA_VALUE.IVA_19]: {name: 'IVA 19%', value: 0.19},
};
export const ivaValue = options({1: 'Sin IVA', 2: 'IVA 5%', 3: 'IVA 19%'});

export const TIP_TYPE = numericEnum({SIN_PROPINA: 1, PORCENTAJE: 2, VALOR: 3});
export const TipType = {
  [TIP_TYPE.SIN_PROPINA]: 'Selecciona una opción',
  [TIP_TYPE.PORCENTAJE]: 'Porcentaje',
  [TIP_TYPE.VALOR]: 'Valor',
};

// The payments service

export const PAYMENT_TYPE_SIMULATOR = numericEnum({TARJETA: 1, TRANSFERENCIA: 2, EFECTIVO: 3});
export const PaymentTypeSimulator = {
  [PAYMENT_TYPE_SIMULATOR.TARJETA]: 'Tarjeta de crédito',
  [PAYMENT_TYPE_SIMULATOR.TRANSFERENCIA]: 'Transferencia (PSE)',
  [PAYMENT_TYPE_SIMULATOR.EFECTIVO]: 'Efectivo',
};
export const paymentTypeSimulator = options(PaymentTypeSimulator);

export const PAYMENT_METHOD = numericEnum({CASH: 1, PSE: 2, CREDIT_CARD: 3, DEBIT_CARD: 4, OTHER: 5, BANK: 6});
export const payment_methods = {
  [PAYMENT_METHOD.CASH]: 'Efectivo',
  [PAYMENT_METHOD.PSE]: 'PSE',
  [PAYMENT_METHOD.CREDIT_CARD]: 'Tarjeta de crédito',
  [PAYMENT_METHOD.DEBIT_CARD]: 'Tarjeta Débito',
  [PAYMENT_METHOD.OTHER]: 'Otro',
  [PAYMENT_METHOD.BANK]: 'Transferencia bancaria',
};

const serviceStatus = numericEnum({FIRST_TIME: 0, ACTIVE: 1, ONBOARDING: 2, PENDING: 3, INACTIVE: 4});
export const PAYMENTS_STATUS = serviceStatus;
export const CatalogStatus = serviceStatus;
export const SERVICE_TYPE = numericEnum({WEB_CATALOG: 1, PAYMENT_LINKS: 2});
export const PAYMENTS_ENABLED = true;
export const SHOW_ORDERS_BUTTON = true;

export const LINK_PAYMENT_STATUS = numericEnum({
  DONE: 1,
  CANCELLED: 2,
  PENDING: 3,
  INVALID_CODE: 4,
  EXPIRED: 5,
  ALL_STATUS: -1,
});
export const LINK_PAYMENT_STATUS_TEXT = {
  [LINK_PAYMENT_STATUS.DONE]: 'PAGO EXITOSO',
  [LINK_PAYMENT_STATUS.CANCELLED]: 'PAGO FALLIDO',
  [LINK_PAYMENT_STATUS.PENDING]: 'PAGO EN PROGRESO',
  [LINK_PAYMENT_STATUS.INVALID_CODE]: 'PAGO FALLIDO',
  [LINK_PAYMENT_STATUS.EXPIRED]: 'PAGO FALLIDO',
  [LINK_PAYMENT_STATUS.ALL_STATUS]: 'PAGO EN PROGRESO',
};

export const DOCUMENTS_ID = numericEnum({RUT: 1, IDENTIFICATION: 2, BANK_CERTIFICATION: 3});
export const documents_id = {
  [DOCUMENTS_ID.RUT]: {name: 'RUT y/o cámara y comercio', minPages: 1, maxPages: 10},
  [DOCUMENTS_ID.IDENTIFICATION]: {name: 'Identificación', minPages: 2, maxPages: 2},
  [DOCUMENTS_ID.BANK_CERTIFICATION]: {name: 'Certificación bancaria', minPages: 1, maxPages: 2},
};
export const IDENTIFICATION_SIDE = numericEnum({FRONT: 1, BACK: 2});
export const UPLOAD_METHODS = numericEnum({SCANNER: 1, SELECTION: 2});
export const FILE_STATUS = numericEnum({UPLOADED: 0, PENDING: 1, ID_FRONT: 2, ID_BACK: 3});
export const DOCUMENTS_STATUS = numericEnum({SENT: 1, ACCEPTED: 2, REJECTED: 3, STARTED: 4});
export const PROCESS_STATUS_ID = numericEnum({SENT: 1, ACCEPTED: 2, REJECTED: 3, STARTED: 4, REVIEW: 5});

// The online catalogue

export const PRODUCT_SHOW_TYPE = numericEnum({GRID: 1, LIST: 2});
export const STOCK_CONFIG = numericEnum({SHOW_NOT_LIMIT: 1, SHOW_DISABLED: 2, DONT_SHOW: 3});

/** The embedded modules know the countries of Latin America only. */
export const COUNTRIES = numericEnum(COUNTRY_IDS);
export const COUNTRIES_ACRONYMOUS = {COLOMBIA: 'CO', BRAZIL: 'BR'} as const;
export const DateTabSelected = {DAY: 'DAY', WEEK: 'WEEK', MONTH: 'MONTH', YEAR: 'YEAR'} as const;

/*
 * Maps the key of each payment method to its bundled image and derives a type and a constant from
 * the same table, so a new entry extends all of them at once. The paths are written out one by one
 * because the React Native bundler resolves `require` only with a literal string. `satisfies`
 * checks the values yet keeps the exact keys, which a plain `Record<string, ...>` annotation would
 * lose. The table also decides what can be offered: `usePaymentMethods` leaves out a method whose
 * key is not here, and does not fall back to `others`.
 */
import type {ImageSourcePropType} from 'react-native';

/** By the keys that the back end gives its payment methods. */
export const paymentMethodsLogo = {
  bank_transfer: require('../../../assets/Payments/paymentMethods/bank_transfer.png'),
  binance: require('../../../assets/Payments/paymentMethods/binance.png'),
  bizum: require('../../../assets/Payments/paymentMethods/bizum.png'),
  card: require('../../../assets/Payments/paymentMethods/card.png'),
  cash: require('../../../assets/Payments/paymentMethods/cash.png'),
  cash_app: require('../../../assets/Payments/paymentMethods/cash_app.png'),
  codi: require('../../../assets/Payments/paymentMethods/codi.png'),
  daviplata: require('../../../assets/Payments/paymentMethods/daviplata.png'),
  m_pesa: require('../../../assets/Payments/paymentMethods/m_pesa.png'),
  mb_way: require('../../../assets/Payments/paymentMethods/mb_way.png'),
  mercadopago: require('../../../assets/Payments/paymentMethods/mercadopago.png'),
  multicaixa_express: require('../../../assets/Payments/paymentMethods/multicaixa_express.png'),
  nequi: require('../../../assets/Payments/paymentMethods/nequi.png'),
  pago_movil: require('../../../assets/Payments/paymentMethods/pago_movil.png'),
  paypal: require('../../../assets/Payments/paymentMethods/paypal.png'),
  payphone: require('../../../assets/Payments/paymentMethods/payphone.png'),
  picpay: require('../../../assets/Payments/paymentMethods/picpay.png'),
  pix: require('../../../assets/Payments/paymentMethods/pix.png'),
  plin: require('../../../assets/Payments/paymentMethods/plin.png'),
  qr: require('../../../assets/Payments/paymentMethods/qr.png'),
  spei: require('../../../assets/Payments/paymentMethods/spei.png'),
  tigo_money: require('../../../assets/Payments/paymentMethods/tigo_money.png'),
  venmo: require('../../../assets/Payments/paymentMethods/venmo.png'),
  yape: require('../../../assets/Payments/paymentMethods/yape.png'),
  yappy: require('../../../assets/Payments/paymentMethods/yappy.png'),
  zelle: require('../../../assets/Payments/paymentMethods/zelle.png'),
  others: require('../../../assets/Payments/paymentMethods/others.png'),
} satisfies Record<string, ImageSourcePropType>;

/**
 * The union of the exact keys. The constant below needs it for its cast, because
 * `Object.fromEntries` over plain strings forgets which keys there are; `toUpperCase` at run time
 * matches `Uppercase` in the type.
 */
type MethodKey = keyof typeof paymentMethodsLogo;

/** The same keys by name, such as `CASH_APP` for "cash_app". */
export const PaymentMethodTypeKey = Object.fromEntries(
  Object.keys(paymentMethodsLogo).map((key) => [key.toUpperCase(), key]),
) as {readonly [Key in MethodKey as Uppercase<Key>]: Key};
/**
 * Shares its name with the constant, so one import serves for both. As a type it stands for the
 * values, such as "cash_app", not for the names in capitals.
 */
export type PaymentMethodTypeKey = MethodKey;

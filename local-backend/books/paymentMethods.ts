import {COUNTRIES} from '@/modules/core/tables/countries';
import {readLanguage} from './languages';

const names = {
  cash: {id: 1, es: 'Efectivo', pt: 'Dinheiro'},
  card: {id: 2, es: 'Tarjeta', pt: 'Cartão'},
  bank_transfer: {id: 4, es: 'Transferencia bancaria', pt: 'Transferência bancária'},
  others: {id: 5, es: 'Otro', pt: 'Outro'},
  nequi: {id: 13, es: 'Nequi', pt: 'Nequi'},
  daviplata: {id: 14, es: 'Daviplata', pt: 'Daviplata'},
  binance: {id: 16, es: 'Binance', pt: 'Binance'},
  bizum: {id: 17, es: 'Bizum', pt: 'Bizum'},
  cash_app: {id: 18, es: 'Cash App', pt: 'Cash App'},
  codi: {id: 19, es: 'CoDi', pt: 'CoDi'},
  m_pesa: {id: 20, es: 'M-Pesa', pt: 'M-Pesa'},
  mb_way: {id: 21, es: 'MB WAY', pt: 'MB WAY'},
  mercadopago: {id: 22, es: 'Mercado Pago', pt: 'Mercado Pago'},
  multicaixa_express: {id: 23, es: 'Multicaixa Express', pt: 'Multicaixa Express'},
  pago_movil: {id: 24, es: 'Pago móvil', pt: 'Pagamento móvel'},
  paypal: {id: 25, es: 'PayPal', pt: 'PayPal'},
  payphone: {id: 26, es: 'PayPhone', pt: 'PayPhone'},
  picpay: {id: 27, es: 'PicPay', pt: 'PicPay'},
  pix: {id: 28, es: 'Pix', pt: 'Pix'},
  plin: {id: 29, es: 'Plin', pt: 'Plin'},
  qr: {id: 30, es: 'Código QR', pt: 'Código QR'},
  spei: {id: 31, es: 'SPEI', pt: 'SPEI'},
  tigo_money: {id: 32, es: 'Tigo Money', pt: 'Tigo Money'},
  venmo: {id: 33, es: 'Venmo', pt: 'Venmo'},
  yape: {id: 34, es: 'Yape', pt: 'Yape'},
  yappy: {id: 35, es: 'Yappy', pt: 'Yappy'},
  zelle: {id: 36, es: 'Zelle', pt: 'Zelle'},
} as const;

/** Methods that only other programs write. */
const foreignNames: Record<number, {es: string; pt: string}> = {
  3: {es: 'Cheque', pt: 'Cheque'},
  7: {es: 'Link de pago', pt: 'Link de pagamento'},
  8: {es: 'Contra entrega', pt: 'Na entrega'},
  9: {es: 'Acuerdo de pago', pt: 'Acordo de pagamento'},
  11: {es: 'Pagos en línea', pt: 'Pagamentos online'},
  12: {es: 'Datáfono', pt: 'Maquininha'},
  15: {es: 'Cuenta dividida', pt: 'Conta dividida'},
};

type MethodKey = keyof typeof names;

const local: Record<number, MethodKey[]> = {
  [COUNTRIES.COLOMBIA]: ['nequi', 'daviplata', 'qr'],
  [COUNTRIES.MÉXICO]: ['spei', 'codi', 'mercadopago'],
  [COUNTRIES.ARGENTINA]: ['mercadopago', 'qr'],
  [COUNTRIES.PERÚ]: ['yape', 'plin'],
  [COUNTRIES.VENEZUELA]: ['pago_movil', 'zelle', 'binance'],
  [COUNTRIES.CHILE]: ['mercadopago'],
  [COUNTRIES.ECUADOR]: ['payphone'],
  [COUNTRIES.BOLIVIA]: ['qr', 'tigo_money'],
  [COUNTRIES.HONDURAS]: ['tigo_money'],
  [COUNTRIES.PARAGUAY]: ['tigo_money'],
  [COUNTRIES.URUGUAY]: ['mercadopago'],
  [COUNTRIES.EL_SALVADOR]: ['tigo_money'],
  [COUNTRIES.PANAMÁ]: ['yappy'],
  [COUNTRIES.BRASIL]: ['pix', 'picpay', 'mercadopago'],
  [COUNTRIES.ESTADOS_UNIDOS]: ['zelle', 'venmo', 'cash_app', 'paypal'],
  [COUNTRIES.ESPANA]: ['bizum', 'paypal'],
  [COUNTRIES.PORTUGAL]: ['mb_way', 'paypal'],
  [COUNTRIES.ANGOLA]: ['multicaixa_express'],
  [COUNTRIES.MOZAMBIQUE]: ['m_pesa'],
};

export function describePaymentMethod(id: number, locale: string) {
  const method = Object.values(names).find((known) => known.id === id) ?? foreignNames[id] ?? names.others;
  return method[readLanguage(locale)];
}

export function listPaymentMethods(countryId: number, locale: string) {
  const language = readLanguage(locale);
  const keys: MethodKey[] = ['cash', 'card', 'bank_transfer', ...(local[countryId] ?? []), 'others'];
  return keys.map((typeKey) => ({paymentTypeId: names[typeKey].id, name: names[typeKey][language], typeKey}));
}

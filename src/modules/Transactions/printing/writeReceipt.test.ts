import '@/modules/core/language/addSignedInTexts';
import {findCountry} from '@/modules/core/country/findCountry';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {i18n} from '@/modules/core/language/i18n';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {CodePage} from '@/platform/printer/codePages';
import {readBill} from '@/platform/printer/readBill';
import {writeBill} from '@/platform/printer/writeBill';
import {EPrinterSize} from './printerConfigStore';
import {salePrintDataAdapter, type PrintedSale} from './salePrintData';
import {writeReceipt} from './writeReceipt';

const sale = {
  transactionCount: 57,
  date: new Date(2024, 2, 5, 0, 47),
  value: 43_500,
  paymentTypeId: TransactionPaymentType.BANK_TRANSFER,
  transactionStatusId: TransactionStatus.PAID,
  transactionTypeId: TransactionType.SALE,
};
const line = {id: '1', productId: '1', amount: 1, price: 1000, cost: 700};
const store = {name: 'Tienda Sol', address: 'Calle 10 # 4-20', city: 'Bogotá', phone: '300 123 4567'};

interface PrintOptions extends PrintedSale {
  language?: 'es' | 'pt';
  countryId?: number;
  paperSize?: EPrinterSize;
}

/** The lines on paper, without the blank ones that feed it out. */
function print({
  language = 'es',
  countryId = COUNTRIES.COLOMBIA,
  paperSize = EPrinterSize.FIFTYEIGHT,
  ...printed
}: PrintOptions) {
  const text = writeReceipt(salePrintDataAdapter({transaction: sale, store, ...printed}), {
    t: i18n.getFixedT(language, 'translation', 'transactions'),
    formatCurrency: (value) => formatCurrency({country: findCountry(countryId), value}),
    formatQuantity: String,
    paymentMethods: [
      {
        id: TransactionPaymentType.BANK_TRANSFER,
        name: language === 'pt' ? 'Transferência bancária' : 'Transferencia bancaria',
      },
    ],
    paperSize,
  });
  const codePage: CodePage = language === 'pt' ? 'CP860' : 'CP437';
  const lines = readBill(writeBill(text, codePage), paperSize === EPrinterSize.EIGHTY ? 48 : 32);
  return lines.map((printedLine) => printedLine.text).slice(0, -4);
}

it('prints a sale whose lines add up to its total', () => {
  const products = [
    {...line, name: 'Piña colada con maracuyá', amount: 3, price: 12_500},
    {...line, name: 'Rojo / M', productName: 'Camiseta', nameComplete: 'Camiseta (Rojo / M)', price: 6000},
  ];
  const contact = {name: 'María José Gonçalves de la Esquina', document: '900123', documentTypeId: 6};

  expect(print({products, contact, employeeName: 'Ana Ruiz'})).toEqual([
    'Tienda Sol',
    'Calle 10 # 4-20, Bogotá',
    'Cel: 300 123 4567',
    '',
    'Venta No.57',
    '05/03/2024 - 12:47 AM',
    '',
    'Vendedor: Ana Ruiz',
    'Estado de pago: Pagada',
    'Cliente: María José Gonçalves de',
    'la Esquina',
    'NIT: 900123',
    '',
    'Cant  Descripción      Valor    ',
    '----  ------------  ------------',
    '   3  Piña colada        $37.500',
    '      con maracuyá              ',
    '   1  Camiseta            $6.000',
    '      (Rojo / M)                ',
    '--------------------------------',
    'Total                    $43.500',
    '',
    'M. Pago   Transferencia bancaria',
    '',
    '¡Muchas gracias!',
  ]);
});

const asExpense = {...sale, transactionTypeId: TransactionType.SPENDING};
const withValue = (value: number) => ({transaction: {...sale, value}});

it.each<PrintOptions & {what: string; lines: string[]}>([
  {
    what: 'an amount that needs more than its column',
    products: [{...line, name: 'Nevera Haceb', price: 1_234_567.89}],
    lines: ['   1  Nevera       $1.234.567,89', '      Haceb                     '],
  },
  {
    what: 'an amount that leaves the name no room',
    products: [{...line, name: 'Edificio', price: 999_999_999_999.99}],
    lines: ['   1  Edificio                  ', '             $999.999.999.999,99'],
  },
  {
    what: 'a name of digits',
    products: [{...line, name: '7702004003508'}],
    lines: ['   1  770200400350        $1.000', '      8                         '],
  },
  {
    what: 'why the total is less than the lines',
    transaction: {...sale, hasProducts: true, originalAmount: 45_000, discount: 1_500},
    lines: ['Total productos          $45.000', 'Descuento                -$1.500', 'Total                    $43.500'],
  },
  {
    what: 'wide paper',
    paperSize: EPrinterSize.EIGHTY,
    products: [{...line, name: 'Piña colada con maracuyá'}],
    lines: ['    1  Piña colada con                 $1.000', '       maracuyá                              '],
  },
  {
    what: 'what an expense was bought for, and from whom',
    transaction: asExpense,
    contact: {name: 'Molinos'},
    employeeName: 'Ana Ruiz',
    products: [{...line, name: 'Arroz'}],
    lines: ['Gasto No.57', 'Proveedor: Molinos', '   1  Arroz                 $700'],
  },
  {
    what: 'Portuguese letters and a long method',
    language: 'pt',
    countryId: COUNTRIES.BRASIL,
    store: {name: 'Pão de Açúcar'},
    lines: ['Pão de Açúcar', 'Venda No.57', 'M. pagamento                    ', '          Transferência bancária'],
  },
  {
    what: 'a currency and letters that the printer lacks',
    countryId: COUNTRIES.COSTA_RICA,
    store: {name: 'Óptica Ávila ã'},
    ...withValue(1500),
    lines: ['Optica Avila a', 'Total                     ¢1 500'],
  },
  {
    what: 'nothing that would command the printer',
    store: {name: 'Sol\x1b@\ny 🍔 Luna\u202e'},
    lines: ['Sol @ y Luna'],
  },
  {
    what: 'a debt as one',
    transaction: {...sale, paymentTypeId: TransactionPaymentType.DEBT, transactionStatusId: TransactionStatus.PENDING},
    lines: ['Estado de pago: Pendiente', 'M. Pago                    Deuda'],
  },
])('prints $what', ({what: _what, lines, ...printed}) => {
  expect(print(printed)).toEqual(expect.arrayContaining(lines));
});

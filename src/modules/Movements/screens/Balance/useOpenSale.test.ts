import '@/modules/core/language/addSignedInTexts';
import {renderHook} from '@testing-library/react-native';
import {TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';
import {useOpenSale} from './useOpenSale';

const mockNavigate = jest.fn();
const mockShowToast = jest.fn();
let mockPermissions = ['MODIFY_OR_DELETE_SALES_AND_SPENCES'];
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({navigate: mockNavigate})}));
jest.mock('@/modules/core/toast/useToast', () => ({useToast: () => ({showToast: mockShowToast})}));
jest.mock('@/modules/core/session/SessionContext', () => ({
  useStartingSession: () => ({permissions: mockPermissions}),
}));

const {PAID, IN_PROGRESS, REJECTED} = TransactionStatus;
const {CASH, M_POS} = TransactionPaymentType;

const sale = {id: 'row', transactionId: 'sale', storeId: 'sol', userId: 'ana', value: 900} as Transaction;
const byTerminal = {...sale, paymentTypeId: M_POS, paymentsData: {terminal_id: 77}};
const refused = {...byTerminal, transactionStatusId: REJECTED};

const statusPage = (paymentsData: string) => [
  'PosTransactionStatus',
  {
    transactionType: 0,
    transactionData: {id: 'row', storeId: 'sol', userId: 'ana', value: 900, paymentsData},
    mposTrxStatus: 'inProgress',
  },
];

it.each([
  {
    name: 'payment of a debt, also by terminal',
    transaction: {...byTerminal, isPartialPayment: true},
    opens: ['TransactionDetail', {transactionId: 'sale', isPayment: true, paymentId: 'row'}],
  },
  {
    name: 'sale in cash',
    transaction: {...sale, paymentTypeId: CASH, transactionStatusId: PAID},
    opens: ['TransactionDetail', {transactionId: 'sale'}],
  },
  {name: 'sale that the terminal refused', transaction: refused, opens: ['TransactionReceipt', {transaction: refused}]},
  {
    name: 'sale that runs on the terminal',
    transaction: {...byTerminal, transactionStatusId: IN_PROGRESS},
    opens: statusPage('{"terminalId":"77"}'),
  },
  {
    name: 'running sale of an unknown terminal',
    transaction: {...byTerminal, transactionStatusId: IN_PROGRESS, paymentsData: null},
    opens: statusPage('{"terminalId":""}'),
  },
])('opens the page of a $name', ({transaction, opens}) => {
  renderHook(useOpenSale).result.current(transaction);
  expect(mockNavigate).toHaveBeenLastCalledWith(...opens);
});

it('opens nothing for a user who may not change sales', () => {
  mockPermissions = [];
  mockNavigate.mockClear();
  renderHook(useOpenSale).result.current(sale);
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(mockShowToast).toHaveBeenCalledWith(expect.objectContaining({type: 'danger'}));
});

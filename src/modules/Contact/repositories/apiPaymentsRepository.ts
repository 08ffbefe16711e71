import type {TransactionPayment} from '@/modules/Contact/types';
import {coreApi, orchestrator} from '@/modules/core/http/apiClients';
import {getUUID} from '@/modules/core/utils/getUUID';

const GET_PAYMENT_PATH = '/payment/by-transaction';
const PAYMENT_PATH = '/payments';

interface TransactionPaymentDto extends Omit<TransactionPayment, 'date' | 'isOffline' | 'createdAt'> {
  date: number | string;
  isOffline?: boolean;
  createdAt: string;
}

export interface NewPayment {
  value: number;
  transactionId: string;
  userId: string;
  /** Epoch milliseconds. */
  date: number;
  description: string;
  /** A form may keep the method as text. */
  paymentTypeId: number | string;
  isOffline?: false;
}

/** A new payment gets its id on the device. */
type CreatePaymentDto = NewPayment & {id: string};
export type UpdatePaymentDto = CreatePaymentDto;

const transactionPaymentDtoToTransactionPayment = (dto: TransactionPaymentDto): TransactionPayment => ({
  ...dto,
  date: Number(dto.date),
  isOffline: Boolean(dto.isOffline),
  createdAt: new Date(dto.createdAt),
});

const paymentToCreatePaymentDto = (payment: NewPayment): CreatePaymentDto => ({...payment, id: getUUID()});

export const apiPaymentsRepository = {
  async getPaymentsByTransactionId(transactionId: string) {
    const {data} = await orchestrator.get<TransactionPaymentDto[]>(`${GET_PAYMENT_PATH}/${transactionId}`);
    return data.map(transactionPaymentDtoToTransactionPayment);
  },

  async createPayments(payments: NewPayment[], key: string) {
    const body = payments.map(paymentToCreatePaymentDto);
    const {data} = await coreApi.post<TransactionPaymentDto[]>(PAYMENT_PATH, body, {key});
    return data;
  },

  /** Records those anew that somebody has deleted; the back end knows the others by their ids. */
  async restorePayments(payments: TransactionPaymentDto[], key: string) {
    await coreApi.post(PAYMENT_PATH, payments, {key});
  },

  /** With what the changes replace; without it all of a payment counts as changed. */
  async updatePayments(payments: (UpdatePaymentDto & {was?: object})[], key: string) {
    const {data} = await coreApi.put<TransactionPaymentDto[]>(PAYMENT_PATH, payments, {key});
    return data;
  },

  async deletePayment(paymentId: string, key: string) {
    await coreApi.delete(`${PAYMENT_PATH}/${paymentId}`, undefined, {key});
  },
};

export type PaymentsRepository = typeof apiPaymentsRepository;

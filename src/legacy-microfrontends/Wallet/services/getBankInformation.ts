import {ApiOrchestratorProvider} from './apiProviders';
import {reportError} from './reportError';
import type {BankInformation} from './types';

interface BankAnswer {
  accountNumber?: string;
  bank?: {bankDescription?: string};
  accountType?: {name: string};
  updatedAt?: string;
  bankId?: number;
}

/** The account that receives the store's payouts, or null when it can't be had. */
export async function getBankInformation(storeId: string): Promise<BankInformation | null> {
  try {
    const {data} = await ApiOrchestratorProvider.getInstance().get<BankAnswer>('bank-info', {params: {storeId}});
    const {accountNumber, bank, accountType, updatedAt, bankId} = data;
    return {
      accountNumber: accountNumber || '',
      bankDescription: bank?.bankDescription ?? '',
      accountTypeName: accountType?.name,
      updatedAt,
      bankId,
    };
  } catch (error) {
    reportError(error);
    return null;
  }
}

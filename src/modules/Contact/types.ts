export interface StoreContact {
  id: string;
  name: string;
  phone: string;
  countryId: number;
  documentTypeId?: number;
  document?: string;
  comments?: string;
  /** 1 is a client, 2 a supplier. */
  contactTypeId: number;
}

/** The pending debts of one contact. */
export interface ContactDebtsGroup {
  contactId: string;
  contactName?: string;
  amount: number | string;
  date?: number | string;
  transactionCount: number;
  contact?: StoreContact;
}

/** A business the user keeps books for. */
export interface Store {
  id: string;
  name: string;
  urlName?: string | null;
  city?: string | null;
  phone?: string | null;
  document?: string | null;
  storeDocumentTypeId?: number | null;
  address?: string | null;
  email?: string | null;
  imageUrl?: string | null;
  /** An older picture, shown where there is no `imageUrl`. */
  logo?: string | null;
  storeTypeId: number;
  countryId: number;
  originId?: number;
  latitude?: string | null;
  longitude?: string | null;
  addressAdditionalInfo?: string | null;
  /** The role of the signed-in user in this store. */
  userType: number;
  createdAt: string;
  // Kept for the back end and given back as they came.
  cardColors?: unknown;
  storeData?: unknown;
  paymentsData?: unknown;
  banner?: unknown;
}

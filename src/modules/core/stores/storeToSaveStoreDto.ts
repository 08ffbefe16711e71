import type {Store} from './Store';

/** A store with the changes to make: what it leaves out stays as it is. */
export type StoreChanges = Pick<Store, 'id'> & Partial<Store>;

export const storeToSaveStoreDto = (store: StoreChanges) => ({
  id: store.id,
  name: store.name,
  url_name: store.urlName,
  city: store.city,
  phone: store.phone,
  document: store.document,
  address: store.address,
  email: store.email,
  card_colors: store.cardColors,
  store_data: store.storeData,
  payments_data: store.paymentsData,
  image_url: store.imageUrl,
  logo: store.logo,
  store_type_id: store.storeTypeId,
  store_document_type_id: store.storeDocumentTypeId,
  country_id: store.countryId,
  origin_id: store.originId,
  latitude: store.latitude,
  longitude: store.longitude,
  address_additional_info: store.addressAdditionalInfo,
  banner: store.banner,
});

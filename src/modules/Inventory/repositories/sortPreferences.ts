import {LocalAsyncStorage} from '@/modules/core/storage/LocalAsyncStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';

const {productSortName: NAME, productOrder: ORDER} = STORAGE_KEYS;

/** The order in which the user wants to see products, kept on the device. It counts only when both texts are there. */
export const getSortPreferences = async () => ({
  productSortName: await LocalAsyncStorage.getItem(NAME),
  productOrder: await LocalAsyncStorage.getItem(ORDER),
});

export async function setSortPreferences(productSortName: string, productOrder: string) {
  await LocalAsyncStorage.setItem(NAME, productSortName);
  await LocalAsyncStorage.setItem(ORDER, productOrder);
}

export async function clearSortPreferences() {
  await LocalAsyncStorage.removeItem(NAME);
  await LocalAsyncStorage.removeItem(ORDER);
}

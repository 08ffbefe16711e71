import {isAxiosError} from 'axios';
import type {AttributeToSave, VariantsRepository} from './apiVariantsRepository';
import {VariantAlreadyExistsError} from './saveProducts';

/** How the `message` of a refusal begins when the store has an attribute of that name. */
const DUPLICATE_MESSAGES = /^(Duplicate attribute|ER_DUP_ENTRY)/;

export const saveStoreAttribute =
  (repository: VariantsRepository) => async (request: {attribute: AttributeToSave; storeId: string}, key: string) => {
    try {
      return await repository.saveStoreAttribute(request, key);
    } catch (error) {
      const message = isAxiosError<{message?: string}>(error) ? error.response?.data?.message : undefined;
      throw DUPLICATE_MESSAGES.test(message ?? '') ? new VariantAlreadyExistsError(undefined, {cause: error}) : error;
    }
  };

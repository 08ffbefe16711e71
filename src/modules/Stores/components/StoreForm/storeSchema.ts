import {t} from 'i18next';
import {z} from 'zod';

const PHONE_LENGTH = 11;

interface StoreTypeChoice {
  id: number;
  name: string;
}

function isStoreTypeChosen(value: unknown) {
  const {id, name} = (value ?? {}) as Partial<StoreTypeChoice>;
  return id !== undefined && Boolean(name?.trim());
}

const optionalText = z.string().optional();

/** Texts are looked up when they are shown, as the next user may speak another language. */
export const storeSchema = z.object({
  image: z.object({uri: z.string(), type: optionalText, fileName: optionalText}).optional(),
  storeType: z.custom<StoreTypeChoice>(isStoreTypeChosen, {error: () => t('stores.validation.storeTypeRequired')}),
  name: z
    .string()
    .trim()
    .min(1, {error: () => t('stores.validation.nameRequired')}),
  phone: z
    .string({error: () => t('stores.validation.phoneRequired')})
    .min(1, {error: () => t('stores.validation.phoneRequired')})
    .regex(/^\d+$/, {error: () => t('stores.validation.phoneOnlyDigits')})
    .max(PHONE_LENGTH, {error: () => t('stores.validation.phoneMaxLength')}),
  /** Whose flag stands before the phone; it isn't stored. Two countries share the prefix "+1". */
  phoneCountryId: z.number({error: () => t('stores.validation.phoneCodeRequired')}),
  address: optionalText,
  city: optionalText,
  email: z
    .string()
    .trim()
    .refine((text) => !text || z.email().safeParse(text).success, {error: () => t('stores.validation.invalidEmail')})
    .optional(),
  document: z
    .string()
    // The field leaves out letters where a country's documents have none.
    .regex(/^[a-zñ&\d-]*$/i, {error: () => t('stores.validation.documentOnlyDigits')})
    .transform((text) => text || null)
    .optional(),
});

/** What the fields hold. */
export type StoreFormInput = z.input<typeof storeSchema>;
/** The same as it is saved. */
export type StoreFormValues = z.output<typeof storeSchema>;

/** All but the picture, which is uploaded first. */
export const formDataToStore = ({
  storeType,
  name,
  phone,
  address,
  city,
  email,
  document,
}: StoreFormInput | StoreFormValues) => ({
  storeTypeId: storeType.id,
  name,
  phone,
  address,
  city,
  email,
  document,
});

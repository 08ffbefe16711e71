import {LONGEST_NAME, LONGEST_TEXT} from '@/modules/core/forms/textLengths';
import {refuse} from '../http/refuse';

/** The texts that lists answer with, many records at once. */
const LIMITS: Record<string, number> = {
  name: LONGEST_NAME,
  firstName: LONGEST_NAME,
  lastName: LONGEST_NAME,
  // Of an option, such as a size.
  value: LONGEST_NAME,
  spendCategoryId: LONGEST_NAME,
  source: LONGEST_NAME,
  description: LONGEST_TEXT,
  comments: LONGEST_TEXT,
  notes: LONGEST_TEXT,
  orderAddress: LONGEST_TEXT,
  phone: LONGEST_TEXT,
  phoneCode: LONGEST_NAME,
  numberPhone: LONGEST_NAME,
  document: LONGEST_TEXT,
  sku: LONGEST_TEXT,
  imageUrl: LONGEST_TEXT,
  // Whoever works in a store gets these at each start of the app.
  urlName: LONGEST_TEXT,
  city: LONGEST_TEXT,
  address: LONGEST_TEXT,
  email: LONGEST_TEXT,
  logo: LONGEST_TEXT,
  latitude: LONGEST_TEXT,
  longitude: LONGEST_TEXT,
  addressAdditionalInfo: LONGEST_TEXT,
  cardColors: LONGEST_TEXT,
  storeData: LONGEST_TEXT,
  paymentsData: LONGEST_TEXT,
  banner: LONGEST_TEXT,
};

type Texts = Record<string, unknown>;

/** Refuses texts that are too long, but for those that a record has had since before the limits. */
export function checkTexts(changes: Texts, readStored: () => Texts | undefined = () => undefined) {
  const tooLong = Object.entries(changes).filter(
    ([name, text]) => typeof text === 'string' && text.length > (LIMITS[name] ?? Infinity),
  );
  if (tooLong.length === 0) return;
  const stored = readStored();
  const changed = tooLong.find(([name, text]) => text !== stored?.[name]);
  if (changed) throw refuse(400, `The ${changed[0]} has more than ${LIMITS[changed[0]]} letters`, 'TOO_LONG');
}

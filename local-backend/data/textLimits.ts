import {LONGEST_NAME, LONGEST_TEXT} from '@/modules/core/forms/textLengths';
import {refuse} from '../http/refuse';

/** Lists answer with many of these at once. */
const NAMES = ['name', 'firstName', 'lastName', 'value', 'spendCategoryId', 'source', 'phoneCode', 'numberPhone'];

const getLimit = (column: string) => (NAMES.includes(column) ? LONGEST_NAME : LONGEST_TEXT);

type Texts = Record<string, unknown>;

/** Refuses texts that are too long, but for those that a record has had since before the limits. */
export function checkTexts(changes: Texts, readStored: () => Texts | undefined = () => undefined) {
  const tooLong = Object.entries(changes).filter(
    ([name, text]) => typeof text === 'string' && text.length > getLimit(name),
  );
  if (tooLong.length === 0) return;
  const stored = readStored();
  const changed = tooLong.find(([name, text]) => text !== stored?.[name]);
  if (changed) throw refuse(400, `The ${changed[0]} has more than ${getLimit(changed[0])} letters`, 'TOO_LONG');
}

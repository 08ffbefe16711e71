import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import type {Database} from '../data/database';

export interface Option {
  attributeId: string;
  attributeOptionId: string;
  name: string;
  value: string;
}

interface Combination {
  name: string;
  attributes: Option[];
}

/** Tells the combinations of a product from each other, also those that have no id yet. */
export const getCombinationKey = ({attributes, name}: Combination) =>
  attributes
    .map(({attributeOptionId}) => attributeOptionId)
    .sort()
    .join() || name;

export const nameCombination = (options: Option[]) =>
  options
    .map(({value}) => value)
    .join(' / ')
    .slice(0, LONGEST_NAME);

/** Gives a combination the present names of its options. One that has them comes back as it was. */
export function renameOptions<Known extends Combination>(combination: Known, options: Option[]): Known {
  const attributes = combination.attributes.map((old) => {
    const option = options.find(({attributeOptionId}) => attributeOptionId === old.attributeOptionId);
    return option && (option.name !== old.name || option.value !== old.value)
      ? {...old, name: option.name, value: option.value}
      : old;
  });
  const isRenamed = attributes.some((option, index) => option !== combination.attributes[index]);
  return isRenamed ? {...combination, attributes, name: nameCombination(attributes)} : combination;
}

/** What the options of some of a store's attributes are called now. */
export const listOptionNames = (db: Database, storeId: string, attributeIds: string[]) =>
  db.all<Option>(
    `SELECT attributeId, attributeOptions.id AS attributeOptionId, name, value
     FROM attributeOptions JOIN attributes ON attributes.id = attributeId
     WHERE storeId = :storeId AND attributeId IN (SELECT value FROM json_each(:attributeIds))`,
    {storeId, attributeIds},
  );

/** Carries new names of an attribute and its options into every product that uses them. */
export function renameInProducts(db: Database, storeId: string, attributeId: string) {
  const options = listOptionNames(db, storeId, [attributeId]);
  const variants = db.all<{id: string; name: string; attributes: string}>(
    `SELECT variants.id, variants.name, attributes FROM variants JOIN products ON products.id = productId
     WHERE storeId = :storeId AND instr(attributes, :attributeId) > 0`,
    {storeId, attributeId},
  );
  for (const {id, name, attributes} of variants) {
    const stored = {name, attributes: JSON.parse(attributes) as Option[]};
    const renamed = renameOptions(stored, options);
    if (renamed !== stored) db.update('variants', id, renamed);
  }
}

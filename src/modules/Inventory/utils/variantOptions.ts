import type {ProductVariant, SelectedOptions, VariantAttribute} from '@/modules/Inventory/types';

/** Whole numbers come first, as the keys of any object do, and the others as they are met. */
function groupBy(options: VariantAttribute[], key: 'attributeId' | 'name') {
  // An attribute may be called "constructor".
  const groups: Record<string, VariantAttribute[]> = Object.create(null);
  for (const option of options) (groups[option[key]] ??= []).push(option);
  return groups;
}

const describe = ({attributeId, attributeOptionId, name, value}: VariantAttribute) =>
  JSON.stringify([attributeId, attributeOptionId, name, value]);

/** The options that a product comes in, each once, as one list and by the names of their attributes. */
export function getUniqueOptionsByAttribute({variants = []}: {variants?: Pick<ProductVariant, 'attributes'>[]}) {
  const byAttribute = groupBy(
    variants.flatMap(({attributes}) => attributes),
    'attributeId',
  );
  const unique = new Map<string, VariantAttribute>();
  for (const option of Object.values(byAttribute).flat()) {
    const text = describe(option);
    if (!unique.has(text)) unique.set(text, option);
  }
  const attributesUnique = [...unique.values()];
  return {attributesUnique, optionsUnique: groupBy(attributesUnique, 'name')};
}

export const isOptionSelected = (selected: SelectedOptions, option: VariantAttribute) =>
  selected[option.attributeId] === option.attributeOptionId;

/** Chooses an option in place of another one of its attribute, or lets it go when it was chosen already. */
export function generateSelectedOptions(selected: SelectedOptions, option: VariantAttribute): SelectedOptions {
  const {[option.attributeId]: _previous, ...others} = selected;
  return isOptionSelected(selected, option) ? others : {...others, [option.attributeId]: option.attributeOptionId};
}

/** Whether a combination has all the options that are chosen. */
export const hasSelectedOptions = ({attributes}: Pick<ProductVariant, 'attributes'>, selected: SelectedOptions) =>
  Object.entries(selected).every(([attributeId, optionId]) =>
    attributes.some((option) => option.attributeId === attributeId && option.attributeOptionId === optionId),
  );

/** What a combination is called in lists and questions. */
export const nameCombination = ({attributes}: Pick<ProductVariant, 'attributes'>) =>
  attributes.map(({value}) => value).join(', ');

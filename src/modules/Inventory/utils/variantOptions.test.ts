/*
 * Runs the option helpers on small made-up combinations: listing the options once each, choosing
 * and letting go of them, and matching a combination against a choice. The helpers are pure, so
 * the cases share no state.
 */
import type {SelectedOptions, VariantAttribute} from '@/modules/Inventory/types';
import {generateSelectedOptions, getUniqueOptionsByAttribute, hasSelectedOptions} from './variantOptions';

/** "size S" is the option S of the attribute "size". */
const toVariant = (...options: string[]) => ({
  attributes: options.map((option): VariantAttribute => {
    // "size S" gives the attribute id and name "size", the value "S" and the whole text as option
    // id.
    const [name = '', value = ''] = option.split(' ');
    return {attributeId: name, attributeOptionId: option, name, value};
  }),
});

// "7" is a whole-number key and so comes first, which puts the colours before the sizes although
// each combination names its size first.
it('lists each option once, in the order in which it is met', () => {
  const variants = [
    toVariant('constructor S', '7 red'),
    toVariant('constructor S', '7 blue'),
    toVariant('constructor M', '7 red'),
  ];
  const {attributesUnique, optionsUnique} = getUniqueOptionsByAttribute({variants});
  expect(attributesUnique.map(({value}) => value)).toEqual(['red', 'blue', 'S', 'M']);
  expect(Object.keys(optionsUnique)).toEqual(['7', 'constructor']);
});

// The medium size replaces the small one, while pressing small twice drops the attribute's key
// altogether. The colour survives both.
it('has one option chosen of an attribute at most', () => {
  const [small, medium] = toVariant('size S', 'size M').attributes as [VariantAttribute, VariantAttribute];
  const chosen = generateSelectedOptions({color: 'color red'}, small);
  expect(chosen).toEqual({color: 'color red', size: 'size S'});
  expect(generateSelectedOptions(chosen, medium)).toEqual({color: 'color red', size: 'size M'});
  expect(generateSelectedOptions(chosen, small)).toEqual({color: 'color red'});
});

// An empty choice matches everything. One option that differs, such as blue, is enough to leave
// the combination out.
it.each<{selected: SelectedOptions; isListed: boolean}>([
  {selected: {}, isListed: true},
  {selected: {size: 'size S'}, isListed: true},
  {selected: {size: 'size M'}, isListed: false},
  {selected: {size: 'size S', color: 'color red'}, isListed: true},
  {selected: {size: 'size S', color: 'color blue'}, isListed: false},
  {selected: {size: 'size S', color: 'color red', cloth: 'cloth wool'}, isListed: true},
])('lists a combination with $selected: $isListed', ({selected, isListed}) => {
  expect(hasSelectedOptions(toVariant('size S', 'color red', 'cloth wool'), selected)).toBe(isListed);
});

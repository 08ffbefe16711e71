import {useState} from 'react';
import type {Picture} from '@/modules/core/forms/ImageSelector/useImagePicker';

const LARGEST_COUNT = 3;

const EMPTY: Picture = {uri: ''};

/** Pictures in a row, with an empty place at the end while there is room for one more. */
export function useMultiImageSelector(first?: Picture) {
  const withEmptyPlace = (pictures: Picture[]) =>
    pictures.length < LARGEST_COUNT && pictures.at(-1)?.uri !== '' ? [...pictures, EMPTY] : pictures;
  const [values, setValues] = useState(() => withEmptyPlace(first ? [first] : []));

  const updateValue = (picture: Picture = EMPTY, index: number) =>
    setValues(withEmptyPlace(values.map((value, place) => (place === index ? picture : value))));

  return {values, setValues, updateValue};
}

import {PersonalStoresIds} from './storeTypes';

test('knows the store types of people who keep their own books', () => {
  expect(PersonalStoresIds).toEqual([
    27, 28, 41, 55, 69, 83, 97, 111, 125, 139, 153, 167, 181, 195, 209, 223, 237, 404,
  ]);
});

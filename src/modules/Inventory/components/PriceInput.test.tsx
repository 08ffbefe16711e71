import {fireEvent, screen} from '@testing-library/react-native';
import {useProductForm} from '@/modules/Inventory/hooks/useProductForm';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {openShop, renderInApp} from '@/testing/renderInApp';
import {PriceInput} from './PriceInput';

let getPrice: () => number | undefined;

function Form() {
  const {control, getValues} = useProductForm();
  getPrice = () => getValues('price');
  return <PriceInput control={control} />;
}

it('reads a price as the country writes it, for the product and its next combinations', async () => {
  await renderInApp(<Form />, {shop: await openShop()});
  const field = screen.getByTestId('product-price-input');
  const type = (text: string) => {
    fireEvent(field, 'focus');
    fireEvent.changeText(field, text);
    fireEvent(field, 'blur');
    return [getPrice(), useNewVariantStore.getState().productPrice];
  };

  expect(type('1.500')).toEqual([1_500, 1_500]);
  expect(field).toHaveProp('value', '$ 1.500');
  expect(type('')).toEqual([undefined, 1_500]);
});

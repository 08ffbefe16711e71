import {fireEvent, screen} from '@testing-library/react-native';
import {useWatch} from 'react-hook-form';
import {Text} from 'react-native';
import {useProductForm} from '@/modules/Inventory/hooks/useProductForm';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {openShop, renderInApp} from '@/testing/renderInApp';
import {PriceInput} from './PriceInput';

function Form() {
  const {control} = useProductForm();
  const price = useWatch({control, name: 'price'});
  return (
    <>
      <PriceInput control={control} />
      <Text testID="price">{String(price)}</Text>
    </>
  );
}

it('reads a price as the country writes it, for the product and its next combinations', async () => {
  await renderInApp(<Form />, {shop: await openShop()});
  const field = screen.getByTestId('product-price-input');
  const type = (text: string) => {
    fireEvent(field, 'focus');
    fireEvent.changeText(field, text);
    fireEvent(field, 'blur');
    return [screen.getByTestId('price').props.children, useNewVariantStore.getState().productPrice];
  };

  expect(type('1.500')).toEqual(['1500', 1_500]);
  expect(field).toHaveProp('value', '$ 1.500');
  expect(type('')).toEqual(['undefined', 1_500]);
});

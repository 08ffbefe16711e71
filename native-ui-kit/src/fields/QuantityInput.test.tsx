import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ThemeProvider} from '../theme/ThemeProvider';
import {QuantityInput} from './QuantityInput';

/** Takes over each key, as the stock rows do. */
function FollowedQuantity({start, onLeave}: {start: number; onLeave: (quantity: number) => void}) {
  const [quantity, setQuantity] = useState(start);
  return <QuantityInput defaultValue={quantity} onTypeQuantity={setQuantity} onChangeQuantity={onLeave} />;
}

it.each([
  {start: 1, keys: ['all', ',', '5'], quantity: 0.5},
  {start: 2.5, keys: ['back', '7'], quantity: 2.7},
  {start: 12, keys: ['back', 'back', '3'], quantity: 3},
])('makes $quantity of $start and the keys $keys', ({start, keys, quantity}) => {
  const onLeave = jest.fn();
  render(<FollowedQuantity start={start} onLeave={onLeave} />, {wrapper: ThemeProvider});
  const field = screen.getByTestId('input-value');

  let isWholeSelected = false;
  for (const key of keys) {
    const shown = isWholeSelected ? '' : field.props.value;
    isWholeSelected = key === 'all';
    if (isWholeSelected) continue;
    const text = key === 'back' ? shown.slice(0, -1) : shown + key;
    fireEvent.changeText(field, text);
  }
  fireEvent(field, 'blur');
  expect(onLeave).toHaveBeenLastCalledWith(quantity);
});

import {fireEvent, screen} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {renderInApp} from '@/testing/renderInApp';
import {PhoneField} from './PhoneField';

const {COLOMBIA, BRASIL, ESTADOS_UNIDOS} = COUNTRIES;

it.each([
  {text: '300 123-4567', from: COLOMBIA, phone: '3001234567'},
  {text: '+55 (11) 98765-4321', from: COLOMBIA, phone: '11987654321', chosen: BRASIL},
  // The Dominican Republic has the same code.
  {text: '+1 212 555 0100', from: ESTADOS_UNIDOS, phone: '2125550100'},
])('takes "$text" apart', async ({text, from, phone, chosen}) => {
  const onChangeText = jest.fn();
  const onSelectCountry = jest.fn();
  await renderInApp(
    <PhoneField label="Celular" selectedCountry={from} onChangeText={onChangeText} onSelectCountry={onSelectCountry} />,
  );
  fireEvent.changeText(screen.getByLabelText('Celular'), text);
  expect(onChangeText.mock.calls).toEqual([[phone]]);
  expect(onSelectCountry.mock.calls.map(([{id}]) => id)).toEqual(chosen ? [chosen] : []);
});

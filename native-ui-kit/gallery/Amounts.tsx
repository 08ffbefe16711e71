import {useState} from 'react';
import {View} from 'react-native';
import {
  Calculator,
  CheckBox,
  Input,
  QuantityInput,
  RadioButtonContainer,
  SearchInput,
  TopBar,
  Typography,
  useCalculator,
} from '../src';
import {Section} from './Section';

export function CalculatorSamples() {
  const [value, setValue] = useState(1234.5);
  const {numberText, methods} = useCalculator({
    prevNumber: '1234,5',
    decimalSeparator: ',',
    thousandSeparator: '.',
    handleValueChange: setValue,
  });
  const field = {methods, numberText, result: String(value), inputLabel: 'Valor', labelResult: 'Total'};
  return (
    <View style={{backgroundColor: '#EAECF1', padding: 16, gap: 16}}>
      <Calculator {...field} />
      <Calculator
        {...field}
        showLineSeparator
        infoText="Escribe un valor"
        inputTextInfoColor="#CC3E33"
        testID="second"
      />
    </View>
  );
}

export function QuantitySamples() {
  const [quantity, setQuantity] = useState(5);
  return (
    <Section title="QuantityInput">
      <Typography>Cantidad: {quantity}</Typography>
      <View style={{width: 130, gap: 12}}>
        <QuantityInput defaultValue={5} handleChangeQuantity onChangeQuantity={setQuantity} />
        <QuantityInput defaultValue={1} minValue={1} onDelete={() => setQuantity(0)} size="s" />
        <QuantityInput />
        <QuantityInput defaultValue={3} disableQuantity />
      </View>
      <RadioButtonContainer
        backgroundColor="white"
        setValue={setQuantity}
        activeIndex={1}
        data={[
          {id: 1, name: '58 mm', description: 'Papel angosto'},
          {id: 2, name: '80 mm'},
          {id: 3, name: 'Otro', disabled: true},
        ]}
      />
      <CheckBox checked />
      <CheckBox />
    </Section>
  );
}

export function SearchSamples() {
  const [text, setText] = useState('');
  return (
    <Section title="Input">
      <SearchInput searchValue={text} handleOnChange={setText} />
      <SearchInput searchValue="arroz" />
      <Input label="Normal" value="Texto" />
      <Input
        label="Con error"
        value="Texto"
        error="Revisa este campo"
        variant="icon"
        icons={[{name: 'RoundedCloseIcon', width: 20, height: 20}]}
      />
      <Input label="Ghost" value="Texto" variant="ghost" />
      <Input label="Button" value="Texto" variant="button" />
      <Input label="Desactivado" value="Texto" variant="icon" disabled />
    </Section>
  );
}

export function TopBarSamples() {
  const [text, setText] = useState('');
  return (
    <View style={{gap: 12}}>
      <TopBar
        title="Tienda Sol"
        subtitle="Propietario"
        onPressTitle={() => {}}
        leftIcon={{icon: 'ShopIcon'}}
        rightIcon={{icon: 'Bell', badge: true, accessibilityLabel: 'Avisos'}}
        innerRightIcon={{icon: 'HelpIcon'}}
      />
      <TopBar
        title="Inventario"
        leftIcon={{icon: 'ArrowBackV2'}}
        search={{value: text, onChangeText: setText, placeholder: 'Buscar producto'}}
      />
      <TopBar
        title="Centrado"
        center
        rightIconList={[
          {id: 1, text: 'Editar'},
          {id: 2, icon: 'FiltersIcon'},
        ]}
      />
    </View>
  );
}

import {useState} from 'react';
import {
  CheckBoxSection,
  CheckBoxV2,
  COUNTRIES_DATA,
  CountrySelectButton,
  DrawerCountryList,
  InputPhone,
  InputV2,
  Typography,
  useCountryDrawerSelection,
} from '../src';
import {Section} from './Section';

export function InputV2Samples() {
  const [name, setName] = useState('');
  return (
    <Section title="InputV2">
      <InputV2 label="Nombre" required placeholder="Tienda Sol" value={name} onChangeText={setName} />
      <InputV2 label="Precio" error="Escribe un precio" value="12a" />
      <InputV2 label="Documento" disabled error="no se muestra" value="1020304050" />
      <InputV2 label="Tipo de tienda" isDropDown editable={false} icon="ChevronDownIcon" value="Restaurante" />
      <InputV2
        label={<Typography variant="s">Costo con ayuda</Typography>}
        iconLeft="SearchIcon"
        placeholder="Buscar"
      />
      <InputV2
        label="Descripción"
        multiline
        heightInput={112}
        textAlignVertical="top"
        value="Dos líneas de texto para ver cómo se acomodan en la caja"
      />
    </Section>
  );
}

export function CountrySamples() {
  const drawer = useCountryDrawerSelection({id: 1});
  return (
    <Section title="Countries">
      <CountrySelectButton countryCode={drawer.seletedCountry} onPress={drawer.changeDrawerVisibility} showCode />
      <CountrySelectButton countryCode={99} />
      <InputPhone
        label="Celular"
        placeholder="300 123 4567"
        selectedCountry={drawer.seletedCountry}
        onPressButton={drawer.changeDrawerVisibility}
      />
      <InputPhone label="Celular" disabled value="3001234567" selectedCountry={18} />
      <DrawerCountryList
        isVisible={drawer.countryDrawerVisible}
        countries={COUNTRIES_DATA}
        onClose={drawer.changeDrawerVisibility}
        onSelectCountry={drawer.changeSelectedCountry}
      />
    </Section>
  );
}

export function CheckBoxSamples() {
  return (
    <Section title="Check boxes">
      <CheckBoxV2 />
      <CheckBoxV2 checked />
      <CheckBoxSection text="Una casilla con un texto que ocupa más de una línea en un teléfono" />
      <CheckBoxSection text="Marcada" value />
    </Section>
  );
}

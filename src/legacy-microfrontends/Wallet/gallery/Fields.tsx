/*
 * Shows the wallet's input fields and its card layout with sample texts. Some fields are wired to
 * local state and can be tried out; others have a fixed value and no change handler, so that a
 * state such as an error or a disabled field stays in view. The three exported components are
 * independent of each other and share no state.
 */
import {useState} from 'react';
import {Row} from '../components/foundations/Box';
import {Content} from '../components/foundations/Content';
import {Divider} from '../components/foundations/Divider';
import {Text} from '../components/foundations/Text';
import {UnsafeCard} from '../components/foundations/UnsafeCard';
import {Checkbox} from '../components/fields/Checkbox';
import {RadioButton} from '../components/fields/RadioButton';
import {RadioGroup} from '../components/fields/RadioGroup';
import {Select} from '../components/fields/Select';
import {SelectItem} from '../components/fields/SelectItem';
import {TextInput} from '../components/fields/TextInput';
import {TouchableTextInput} from '../components/fields/TouchableTextInput';
import {Mail} from '../components/icons/Interface';
import {Section} from './Section';

/**
 * Each name is React key, value and label at once, so the names must be unique. The fixed values
 * used below, "Nequi" and "Davivienda", have to be in this list to match an option.
 */
const BANKS = ['Bancolombia', 'Davivienda', 'Banco de Bogotá', 'Nequi', 'BBVA', 'Itaú', 'Lulo Bank', 'Banco Popular'];

export function FieldSamples() {
  const [name, setName] = useState('');
  // Two fields read this state: typing in the editable one also changes the disabled one below it.
  const [email, setEmail] = useState('ana@tiendasol.co');

  // The samples cover an empty required field, a helper text, an error, and an error on a field
  // that can't be edited.
  return (
    <Section title="Text fields">
      <TextInput
        label="Nombre"
        required
        placeholder="Como aparece en tu documento"
        value={name}
        onChangeText={setName}
      />
      <TextInput label="Documento" helper="Sin puntos ni espacios" value="1020304050" />
      <TextInput label="Número de cuenta" required error="Escribe al menos 10 números" value="12345" />
      <TextInput label="Titular" required editable={false} error="No coincide con tu documento" value="Ana Ruiz" />
      <TouchableTextInput
        label="Correo electrónico"
        required
        textHelper="Ahí te llega el reporte"
        value={email}
        onChangeText={setEmail}
        startIcon={<Mail />}
      />
      <TouchableTextInput label="Correo electrónico" disabled value={email} />
    </Section>
  );
}

export function ChoiceSamples() {
  // Starts as undefined, meaning no bank is chosen yet, which leaves room for the placeholder.
  const [bank, setBank] = useState<string>();
  const [account, setAccount] = useState('savings');
  const [isChecked, setIsChecked] = useState(true);
  // Built once per render and handed to all four selects. That works because React elements are
  // only descriptions: each select mounts its own copies.
  const options = BANKS.map((option) => (
    <SelectItem key={option} value={option}>
      {option}
    </SelectItem>
  ));

  // Both check boxes hang on the one flag, the second on its opposite, so a press on either flips
  // both. With isChecked true the first is ticked and the second isn't; after a press it is the
  // other way round. The labels name the starting state. The long radio label is there to show
  // wrapping.
  return (
    <>
      <Section title="Select">
        <Select label="Banco" required placeholder="Elige tu banco" value={bank} onChange={setBank}>
          {options}
        </Select>
        <Select label="Banco con ayuda" helper="El que recibe tu dinero" value="Nequi">
          {options}
        </Select>
        <Select label="Banco sin elegir" placeholder="Elige tu banco" error="Elige un banco">
          {options}
        </Select>
        <Select label="Banco fijo" required disabled value="Davivienda">
          {options}
        </Select>
      </Section>
      <Section title="Radio buttons and check boxes">
        <RadioGroup aria-label="Tipo de cuenta" value={account} onChange={setAccount}>
          <RadioButton value="savings">Ahorros</RadioButton>
          <RadioButton value="checking">Corriente, a nombre de una empresa con un nombre bastante largo</RadioButton>
        </RadioGroup>
        <Row style={{gap: 16}}>
          <Checkbox accessibilityLabel="Marcada" checked={isChecked} onPress={() => setIsChecked(!isChecked)} />
          <Checkbox accessibilityLabel="Sin marcar" checked={!isChecked} onPress={() => setIsChecked(!isChecked)} />
        </Row>
      </Section>
    </>
  );
}

export function ContentSamples() {
  // Both dividers are seen here: a horizontal one under the title and a vertical one between two
  // texts that each take half of the free width. The row has a set height, which gives the
  // vertical one something to span.
  return (
    <Content lined padding="m">
      <UnsafeCard>
        <Text bold>Dinero por enviar</Text>
        <Divider.H gap="xs" />
        <Row height="xxl" align="center">
          <Text expand align="center">
            $ 120.000
          </Text>
          <Divider.V gap="m" />
          <Text expand align="center">
            3 ventas
          </Text>
        </Row>
      </UnsafeCard>
    </Content>
  );
}

/*
 * Tries out the form fields of the wallet together in one working form. The fields carry a name,
 * and SubmitButton hands the collected values to send, which waits a moment and then prints them
 * as JSON below the form. Nothing leaves the page, so the text at the bottom is the way to see
 * what a field contributes.
 */
import {useState} from 'react';
import {RadioButton} from '../components/fields/RadioButton';
import {SelectItem} from '../components/fields/SelectItem';
import {Text} from '../components/foundations/Text';
import {UnsafeBold} from '../components/foundations/UnsafeBold';
import {Form} from '../components/form/Form';
import {FormCheckboxField} from '../components/form/FormCheckboxField';
import {FormCurrencyField} from '../components/form/FormCurrencyField';
import {FormEmailField} from '../components/form/FormEmailField';
import {FormRadioGroupField} from '../components/form/FormRadioGroupField';
import {FormSelectField} from '../components/form/FormSelectField';
import {FormTextField} from '../components/form/FormTextField';
import {SubmitButton} from '../components/form/SubmitButton';
import {Section} from './Section';

/**
 * The message goes in through the rules prop. Mind the two uses of the word in the fields below: a
 * bare required attribute is just true, while rules={required} passes this object.
 */
const required = {required: 'Completa este campo'};

export function FormSamples() {
  const [sent, setSent] = useState('nada');
  // The 600 ms pause stands in for a request, leaving time to see how the button behaves while the
  // promise is pending. JSON.stringify leaves out keys whose value is undefined, so such a field
  // is missing from the output instead of showing up empty.
  const send = async (values: object) => {
    await new Promise((resolve) => setTimeout(resolve, 600));
    setSent(JSON.stringify(values));
  };

  // The email field starts with a default value and has no rules passed to it here. The bank
  // options carry the numbers 1 and 2 as values, unlike the radio buttons, which carry strings.
  return (
    <Section title="Form">
      <Form style={{gap: 12}}>
        <FormTextField name="name" label="Nombre" required rules={required} placeholder="Ana Ruiz" />
        <FormEmailField name="email" label="Correo electrónico" defaultValue="ana@tiendasol.co" />
        <FormCurrencyField name="amount" label="Valor" required rules={required} placeholder="$0" />
        <FormSelectField name="bank" label="Banco" required rules={required} placeholder="Elige tu banco">
          <SelectItem value={1}>Bancolombia</SelectItem>
          <SelectItem value={2}>Davivienda</SelectItem>
        </FormSelectField>
        <FormRadioGroupField name="account" label="Tipo de cuenta" rules={required}>
          <RadioButton value="savings">Ahorros</RadioButton>
          <RadioButton value="checking">Corriente</RadioButton>
        </FormRadioGroupField>
        <FormCheckboxField
          name="terms"
          rules={required}
          label="Acepto los términos y condiciones del envío de dinero a mi cuenta"
        />
        <SubmitButton full onSubmit={send}>
          Guardar
        </SubmitButton>
      </Form>
      <Text.Sm color="neutrals.800">
        Enviado: <UnsafeBold>{sent}</UnsafeBold>
      </Text.Sm>
    </Section>
  );
}

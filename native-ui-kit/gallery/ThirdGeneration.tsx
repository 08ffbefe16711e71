/*
 * Shows the controls exported by `src/v3`: buttons in several sizes and states, cards alone and
 * wrapped round radio rows, drawer headings, and tags in the colours of TagColor. The first group
 * keeps the chosen plan in local state, and a press on a row moves the mark from one card to the
 * other. The second draws a whole drawer, with heading, body and actions, over a half-transparent
 * dark box.
 */
import {useState} from 'react';
import {Image, View} from 'react-native';
import {Icon} from '../src';
import {Button, Card, Drawer, RadioButton, Tag, TagColor} from '../src/v3';
import {Section} from './Section';

/**
 * The `id` is the React key of the card, the value its radio row passes to `setPlan` and what the
 * state is compared with, so it must be unique.
 */
const PLANS = [
  {id: 'month', title: 'Plan mensual', description: 'Pagas cada mes y cancelas cuando quieras'},
  {id: 'year', title: 'Plan anual', description: 'Dos meses gratis'},
];

/**
 * The tags come from `Object.values(TagColor)`, so a colour added there shows up by itself. The
 * two tag lists can use the same keys because React compares keys within one array, and each `map`
 * makes its own.
 */
export function V3Samples() {
  // Holds the `id` of one plan, so one card is marked at a time: at 'month' the first card is
  // 'selected' with a checked radio, the second 'default' with an unchecked one. The start value
  // must be an `id` from PLANS, or neither shows as chosen.
  const [plan, setPlan] = useState('month');
  return (
    <Section title="Third generation">
      <Button label="Guardar" size="lg" icon={<Icon name="ReceiptIcon" />} />
      <Button label="Omitir" variant="secondary" />
      <Button label="Eliminar" variant="danger" size="sm" />
      <Button label="Guardando" loading />
      <Button label="Desactivado" disabled />
      <Card onPress={() => {}}>
        <Card.ContentHorizontal
          label="Crea un producto"
          description="Toma dos minutos"
          asset={<Icon name="PackageIcon" />}
          showArrow
        />
      </Card>
      <Card state="disabled">
        <Card.ContentHorizontal label="Crea una venta" asset={<Icon name="CoinIcon" />} />
      </Card>
      {PLANS.map(({id, title, description}) => (
        <Card key={id} state={plan === id ? 'selected' : 'default'}>
          <RadioButton.Container value={id} onPress={setPlan}>
            <RadioButton.Radio checked={plan === id} />
            <RadioButton.Content title={title} description={description} />
          </RadioButton.Container>
        </Card>
      ))}
      <Card>
        <RadioButton.Container>
          <RadioButton.Icon icon={<Icon name="PrinterIcon" />} />
          <RadioButton.Content title="Impresora" description="Conectada">
            <Tag label="Nueva" showCloseButton={false} />
          </RadioButton.Content>
          <RadioButton.Image source={require('../src/countries/flags/colombia.png')} />
        </RadioButton.Container>
      </Card>
      <Drawer.Header variant="text" title="Crea un producto" subtitle="Lo verás en tu inventario" />
      <Drawer.Header variant="bigImage" title="Vende por internet" subtitle="Comparte tu menú">
        <Image source={require('../src/countries/flags/brasil.png')} style={{width: '100%', height: 240}} />
      </Drawer.Header>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
        {Object.values(TagColor).map((color) => (
          <Tag key={color} label={color} color={color} />
        ))}
        {Object.values(TagColor).map((color) => (
          <Tag key={color} label={color} color={color} type="secondary" size="md" showCloseButton={false} />
        ))}
      </View>
    </Section>
  );
}

/**
 * The box has a fixed height because the page around it scrolls and gives its children no height
 * to fill. No state decides whether the drawer is drawn, so its `onClose` is an empty function.
 */
export function DrawerSamples() {
  return (
    <View style={{height: 844, backgroundColor: 'rgba(26, 39, 50, 0.4)'}}>
      <Drawer onClose={() => {}}>
        <Drawer.Header
          variant="illustration"
          title="¡Listo! Ya tienes tu tienda"
          subtitle="Sigue con una de estas tareas"
        >
          <Icon name="ShopIcon" width={72} height={72} />
        </Drawer.Header>
        <Drawer.Body>
          <Card onPress={() => {}}>
            <Card.ContentHorizontal label="Crea un producto" asset={<Icon name="PackageIcon" />} showArrow />
          </Card>
          <Card onPress={() => {}}>
            <Card.ContentHorizontal label="Crea una venta" asset={<Icon name="CoinIcon" />} showArrow />
          </Card>
        </Drawer.Body>
        <Drawer.Actions>
          <Button label="Continuar" />
          <Button label="Omitir" variant="secondary" />
        </Drawer.Actions>
      </Drawer>
    </View>
  );
}

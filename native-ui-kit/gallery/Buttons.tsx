import {Button, FloatButton, IconButton, Link, Loader, PrimaryButton} from '../src';
import {View} from 'react-native';
import {Section} from './Section';

const press = () => {};

export function PrimaryButtonSamples() {
  return (
    <Section title="PrimaryButton">
      {(['PRIMARY', 'SECONDARY', 'DANGER'] as const).map((colorScheme) => (
        <View key={colorScheme} style={{gap: 8}}>
          <PrimaryButton text="Continuar" colorScheme={colorScheme} onPress={press} />
          <PrimaryButton text="Agregar" icon="PlusCircleIcon" size="SMALL" colorScheme={colorScheme} onPress={press} />
          <PrimaryButton text="Cargando" state="LOADING" colorScheme={colorScheme} onPress={press} />
          <View style={{flexDirection: 'row', justifyContent: 'space-around'}}>
            <PrimaryButton text="Imprimir" icon="PrinterIcon" type="ROUNDED" colorScheme={colorScheme} />
            <PrimaryButton
              text="Eliminar"
              icon="TrashCanIcon"
              type="LINK"
              withLinkIcon={false}
              colorScheme={colorScheme}
            />
            <PrimaryButton text="Ver más" type="LINK" colorScheme={colorScheme} />
          </View>
        </View>
      ))}
      <PrimaryButton text="Desactivado" icon="GoogleIcon" colorScheme="PRIMARY" disabled />
      <View style={{flexDirection: 'row', gap: 12}}>
        <Loader size="xl" />
        <Loader size="l" color="#FED74D" />
        <Loader />
        <Loader size="s" />
        <Loader size="xs" />
      </View>
    </Section>
  );
}

const BUTTON_LOOKS = [
  'default',
  'defaultV2',
  'defaultV2Outlined',
  'primary',
  'outlined',
  'success',
  'danger',
  'ghost',
  'disabled',
] as const;

export function ButtonSamples() {
  return (
    <Section title="Button">
      {BUTTON_LOOKS.map((type) => (
        <Button
          key={type}
          Label={type}
          type={type}
          icon="PrinterIcon"
          iconPosition="Left"
          iconWidth={20}
          iconHeight={20}
        />
      ))}
      <Button Label="defaultV2 l" type="defaultV2" size="l" />
      <Button Label="Cargando" type="defaultV2" size="l" loading />
      <Button Label="disabledWhite" type="success" disabledWhite useRadius />
      <Button Label="Impresora" type="printer" size="l" iconWidth={26} iconHeight={26} />
      <Button Label="BT-200" type="printer" size="l" iconWidth={26} iconHeight={26} isPrinterSelected />
      <Link label="Link" />
      <Link label="Descargar reportes" type="underline" fontFamilyProp="NunitoSans-Bold" size="s" />
      <View style={{flexDirection: 'row', gap: 12}}>
        <IconButton icon="ArrowRight" iconColor="white" backgroundColor="#10935C" />
        <IconButton icon="Bell" borderColor="#C3CCD5" quantity={5} />
        <IconButton icon="Bell" borderColor="#C3CCD5" quantity={100} />
      </View>
      <FloatButton icon="WhatsappIcon" label="Ayuda" widthShadow />
    </Section>
  );
}

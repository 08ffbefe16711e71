import {PrimaryButton, Loader} from '../src';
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

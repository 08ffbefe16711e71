import {LinearProgress, TopAlert} from '../src';
import {Section} from './Section';

export function BannerSamples() {
  return (
    <Section title="Banners">
      <TopAlert type="info" withBorder text="Elige los productos de esta venta" />
      <TopAlert type="warn" withBorder text="Cambiar las variantes borra las anteriores" closeIcon="CloseCircle" />
      <TopAlert
        type="danger"
        text="No pudimos guardar"
        description="Revisa tu conexión y vuelve a intentarlo"
        closeIcon="CloseCircle"
      />
      <TopAlert type="success" withBorder text="Guardaste los cambios" />
      <TopAlert text="Sin tipo" withBorder />
      <LinearProgress currentValue={2} maxValue={4} text="Paso 2 de 4" />
      <LinearProgress showTextProgress={false} />
    </Section>
  );
}

/*
 * Shows the wallet's buttons in their hierarchies, sizes and states, in three sections: plain
 * buttons, icon buttons and buttons that send a request. Except for the request buttons, a press
 * has no effect, because the handler is empty. The samples hold no state, so a loading or disabled
 * button stays as drawn.
 */
import {Button} from '../components/buttons/Button';
import {FetchButton} from '../components/buttons/FetchButton';
import {FetchIconButton} from '../components/buttons/FetchIconButton';
import {IconButton} from '../components/buttons/IconButton';
import {Row} from '../components/foundations/Box';
import {Bank, Chevron, Money, More, POS, Reload, Whatsapp} from '../components/icons/Interface';
import {Section} from './Section';

/**
 * The const assertion keeps the literal types, which the hierarchy prop can then check; a plain
 * array would widen to string[].
 */
const HIERARCHIES = ['primary', 'secondary', 'danger'] as const;
const SIZES = ['lg', 'md', 'sm'] as const;
/**
 * An empty handler for the samples that can be pressed. The disabled and loading ones get none.
 */
const wait = () => {};

export function ButtonSamples() {
  // The grid has one row per hierarchy with three sizes in each, so nine buttons. The icon buttons
  // are fixed at a width of 82 to show how labels of one or two words fit. The request buttons ask
  // for "index.html", a relative address, so no back end is needed where the gallery is served
  // with its page; responseType is "text" because that answer is HTML and not JSON.
  return (
    <>
      <Section title="Button">
        {HIERARCHIES.map((hierarchy) => (
          <Row key={hierarchy} align="flex-start" style={{flexWrap: 'wrap', gap: 8}}>
            {SIZES.map((size) => (
              <Button key={size} size={size} hierarchy={hierarchy} onPress={wait}>
                Enviar
              </Button>
            ))}
          </Row>
        ))}
        <Row style={{gap: 8}}>
          <Button disabled>Enviar</Button>
          <Button loading hierarchy="secondary">
            Enviar
          </Button>
        </Row>
        <Button full StartIcon={Whatsapp} EndIcon={Chevron} onPress={wait}>
          Contacta a soporte
        </Button>
        <Button full hierarchy="danger" StartIcon={Reload} onPress={wait}>
          Volver a intentar el envío del dinero a tu cuenta
        </Button>
        <Button full disabled StartIcon={Reload}>
          Enviar
        </Button>
        <Button full loading>
          Enviar
        </Button>
      </Section>
      <Section title="IconButton">
        <Row justify="space-between" align="flex-start">
          <IconButton Icon={POS} style={{width: 82}} onPress={wait}>
            Credencial datáfono
          </IconButton>
          <IconButton Icon={Bank} hierarchy="secondary" alertIndicator style={{width: 82}} onPress={wait}>
            Cuenta bancaria
          </IconButton>
          <IconButton Icon={Money} hierarchy="danger" style={{width: 82}} onPress={wait}>
            Solicita un crédito
          </IconButton>
        </Row>
        <Row justify="space-between" align="flex-start">
          <IconButton Icon={More} disabled style={{width: 82}}>
            Más opciones
          </IconButton>
          <IconButton Icon={More} loading style={{width: 82}}>
            Más opciones
          </IconButton>
          <IconButton Icon={More} loading hierarchy="secondary" style={{width: 82}}>
            Más opciones
          </IconButton>
        </Row>
      </Section>
      <Section title="Request buttons">
        <FetchButton url="index.html" responseType="text" hierarchy="secondary">
          Consultar
        </FetchButton>
        <Row>
          <FetchIconButton Icon={Reload} url="index.html" responseType="text">
            Consultar
          </FetchIconButton>
        </Row>
      </Section>
    </>
  );
}

/*
 * Shows the basic building blocks of the wallet: text sizes, boxes with colours, borders and
 * padding, and a touchable, an input and a modal. The text samples follow the typographies table,
 * so a new size appears by itself, while the colours are a hand-picked list. The only state is
 * whether the modal is open.
 */
import {useState} from 'react';
import {Box, Row} from '../components/foundations/Box';
import {Input} from '../components/foundations/Input';
import {Modal} from '../components/foundations/Modal';
import {Text} from '../components/foundations/Text';
import {typographies, type ColorPath, type TypographyName} from '../components/foundations/tokens';
import {Touchable} from '../components/foundations/Touchable';
import {Section} from './Section';

/**
 * A selection, not the full palette. The ColorPath type makes the compiler reject a path that the
 * tokens don't have.
 */
const COLORS: ColorPath[] = [
  'primary.500',
  'neutrals.300',
  'neutrals.500',
  'neutrals.700',
  'neutrals.900',
  'semantic.success.500',
  'semantic.danger.500',
  'semantic.info.500',
  'semantic.warning.500',
  'accent.grape.500',
];

export function FoundationSamples() {
  const [isOpen, setIsOpen] = useState(false);
  // Serves both ways out of the modal, the press on the backdrop and the back button, so that they
  // end in the same state.
  const close = () => setIsOpen(false);

  // The cast is needed because Object.keys returns plain strings. Nested Text, as in the bold
  // word, shows that a style can change within a sentence, and the row with a wrapping text checks
  // that a long line leaves room for the amount beside it. The radius of 1000 is far more than
  // half the height of the label, which rounds its ends fully.
  return (
    <>
      <Section title="Text">
        {(Object.keys(typographies) as TypographyName[]).map((size) => (
          <Text key={size} size={size}>{`${size}: Ventas con datáfono`}</Text>
        ))}
        <Text color="neutrals.700">
          Tu dinero llega <Text bold>mañana</Text> a tu cuenta
        </Text>
        <Row justify="space-between">
          <Text wrap margin={{right: 'm'}}>
            Un texto largo que sigue en la línea de abajo en vez de salirse de la pantalla
          </Text>
          <Text bold>$ 5.000</Text>
        </Row>
      </Section>
      <Section title="Box">
        <Row style={{flexWrap: 'wrap', gap: 8}}>
          {COLORS.map((color) => (
            <Box key={color} width="xxl" height="xxl" radius="s" background={color} />
          ))}
        </Row>
        <Row border="2 solid neutrals.300" radius="l" padding="sm m" align="center">
          <Text expand>Se lleva el espacio libre</Text>
          <Box padding="xxs xs" radius={1000} background="semantic.success.100">
            <Text.Xs sameHeight>Pagado</Text.Xs>
          </Box>
        </Row>
      </Section>
      <Section title="Touchable, Input and Modal">
        <Touchable
          onPress={() => setIsOpen(true)}
          padding="sm m"
          radius="m"
          border="2 solid neutrals.900"
          paddingNormalization
        >
          <Text align="center">Abrir</Text>
        </Touchable>
        <Input
          height="xxxl"
          radius="m"
          padding="sm m"
          border="2 solid neutrals.500"
          paddingNormalization
          placeholder="Correo"
        />
        <Modal isVisible={isOpen} onBackdropPress={close} onBackButtonPress={close} backdropTransitionOutTiming={0}>
          <Box padding="l" radius="l" background="neutrals.white">
            <Text>Toca fuera para cerrar</Text>
          </Box>
        </Modal>
      </Section>
    </>
  );
}

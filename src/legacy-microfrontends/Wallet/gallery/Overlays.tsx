/*
 * Opens the wallet's drawers and result modals from a row of buttons. One state holds the name of
 * the open overlay, or undefined for none, so two can't be open together. Pressing "error", for
 * instance, makes isVisible true for the error modal and false for the other three, and close sets
 * the state back to undefined. The overlays stay in the tree throughout and are told by isVisible
 * whether to show.
 */
import {useState} from 'react';
import {Avatar} from '../components/badges/Avatar';
import {Button} from '../components/buttons/Button';
import {Row} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';
import {Calendar, CloseLine, Coins, Info, Money, Whatsapp} from '../components/icons/Interface';
import {Drawer} from '../components/overlays/Drawer';
import {DrawerBody, DrawerFooter, DrawerHeader} from '../components/overlays/DrawerParts';
import {ResultModal} from '../components/overlays/ResultModal';
import {ResultModalButton} from '../components/overlays/ResultModalButton';
import {
  ResultModalContent,
  ResultModalDescription,
  ResultModalFooter,
  ResultModalFooterColumn,
  ResultModalList,
  ResultModalListItem,
  ResultModalListItemLabel,
  ResultModalListItemValue,
  ResultModalTitle,
} from '../components/overlays/resultModalParts';
import {Section} from './Section';

/**
 * Each name makes a button and is compared with the state by one overlay below. A name added here
 * needs an overlay too, or its button opens nothing.
 */
const OVERLAYS = ['features', 'text', 'success', 'error'] as const;

/**
 * The text is used as the React key, so no two entries may have the same one. Icon holds the
 * component itself, not an element, since Avatar.Icon does the drawing.
 */
const features = [
  {Icon: Calendar, text: 'Recibe tu dinero cualquier día, también los fines de semana y festivos'},
  {Icon: Money, text: 'Llega a tu cuenta en 30 minutos'},
  {Icon: Coins, text: 'Tiene una tarifa de $5.000,00 por envío'},
  {Icon: Info, text: 'Disponible para cuentas de todos los bancos'},
];

export function OverlaySamples() {
  const [open, setOpen] = useState<(typeof OVERLAYS)[number]>();
  // Each way out ends here: dismissing a drawer, going back, closing a modal, or pressing a button
  // inside.
  const close = () => setOpen(undefined);

  // The first drawer has an illustration, a list and a footer; the second has just a long title
  // and a short body, which shows the header with wrapping text. The picture's path is a literal
  // inside require because the React Native bundler resolves it at build time and can't follow a
  // variable. The success and error modals come from one loop and differ in status and title
  // alone. Their large amount and unbroken 32-character approval number test how a list row copes
  // with wide values.
  return (
    <>
      <Section title="Drawer and ResultModal">
        {OVERLAYS.map((name) => (
          <Button key={name} hierarchy="secondary" onPress={() => setOpen(name)}>
            {name}
          </Button>
        ))}
      </Section>
      <Drawer isVisible={open === 'features'} onDismiss={close}>
        <DrawerHeader.Illustration illustration={require('../assets/illustrations/emptyState/emptyNotFound.png')}>
          <Text.L bold align="center" margin={{top: 'xs'}}>
            Envío rápido a tu cuenta
          </Text.L>
        </DrawerHeader.Illustration>
        <DrawerBody padding={{top: 'm', right: 'm', left: 'm', bottom: 'l'}}>
          {features.map(({Icon, text}) => (
            <Row key={text} align="center" margin={{bottom: 'sm'}}>
              <Avatar.Icon Icon={Icon} size="sm" color="yellow" margin={{right: 'sm'}} />
              <Text.Sm wrap>{text}</Text.Sm>
            </Row>
          ))}
        </DrawerBody>
        <DrawerFooter>
          <Button full onPress={close}>
            Continuar
          </Button>
        </DrawerFooter>
      </Drawer>
      <Drawer isVisible={open === 'text'} onDismiss={close}>
        <DrawerHeader.Text title="Elige el banco que recibe el dinero de tus ventas con datáfono" />
        <DrawerBody padding="m">
          <Text>Bancolombia</Text>
        </DrawerBody>
      </Drawer>
      {(['success', 'error'] as const).map((status) => (
        <ResultModal key={status} status={status} isVisible={open === status} onBack={close} onClose={close}>
          <ResultModalContent>
            <ResultModalTitle>
              {status === 'success' ? '¡Recargaste tu bolsa!' : 'No pudimos recargar tu bolsa'}
            </ResultModalTitle>
            <ResultModalDescription>Revisa los datos de la recarga</ResultModalDescription>
            <ResultModalList style={{marginTop: 24}}>
              <ResultModalListItem>
                <ResultModalListItemLabel>Valor</ResultModalListItemLabel>
                <ResultModalListItemValue>$ 98.765.432.109</ResultModalListItemValue>
              </ResultModalListItem>
              <ResultModalListItem gap={false}>
                <ResultModalListItemLabel>Número de aprobación</ResultModalListItemLabel>
                <ResultModalListItemValue>8f14e45fceea167a5a36dedd4bea2543</ResultModalListItemValue>
              </ResultModalListItem>
            </ResultModalList>
          </ResultModalContent>
          <ResultModalFooter>
            <ResultModalFooterColumn>
              <ResultModalButton icon={<CloseLine />} onPress={close}>
                Finalizar
              </ResultModalButton>
            </ResultModalFooterColumn>
            <ResultModalFooterColumn>
              <ResultModalButton ghost icon={<Whatsapp fill="#FFFFFF" />} onPress={close}>
                Contacta a soporte
              </ResultModalButton>
            </ResultModalFooterColumn>
          </ResultModalFooter>
        </ResultModal>
      ))}
    </>
  );
}

/*
 * Shows the overlays of the kit behind buttons, and an informative screen drawn in place. In the
 * first group one state value names the open overlay: a button sets it, each overlay compares it
 * with its own name, and the close handlers clear it. As the value holds one name at most, two
 * overlays are not asked to open together. The second group needs no state.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {
  BottomOffCanvasModal,
  Drawer,
  DrawerConfirmation,
  Icon,
  IconImage,
  Modal,
  ModalInformativeScreenAdapter,
  PrimaryButton,
  Typography,
} from '../src';
import {Section} from './Section';

/**
 * `as const` makes these names the union type of the state, so a comparison with a misspelt name
 * fails to compile. They are also the texts and keys of the buttons.
 */
const SHEETS = ['sheet', 'confirmation', 'drawer', 'modal'] as const;

export function SheetSamples() {
  // Undefined means that nothing is open, which is how the group starts.
  const [open, setOpen] = useState<(typeof SHEETS)[number]>();
  const close = () => setOpen(undefined);
  return (
    <Section title="Sheets and modals">
      {SHEETS.map((name) => (
        <PrimaryButton key={name} text={name} colorScheme="SECONDARY" onPress={() => setOpen(name)} />
      ))}
      <BottomOffCanvasModal
        isVisible={open === 'sheet'}
        label="¿Qué día quieres ver?"
        subtitle="Puedes cambiarlo cuando quieras"
        CloseIcon={CloseIcon}
        RightIcon={BackIcon}
        onClose={close}
        onPressBack={close}
        onBackdropPress={close}
      >
        <Typography>Hoy</Typography>
      </BottomOffCanvasModal>
      <DrawerConfirmation
        isVisible={open === 'confirmation'}
        title="Esta cuenta no está vinculada"
        Icon={<IconImage name="ErrorCircle" style={{width: 64, height: 64, marginBottom: 8}} />}
        confirmButton={{text: 'Crear cuenta', colorScheme: 'PRIMARY', onPress: close}}
        onClose={close}
      >
        <Typography textStyle={{textAlign: 'center'}}>Regístrate con tu celular para empezar</Typography>
      </DrawerConfirmation>
      <Drawer
        isOpen={open === 'drawer'}
        onClose={close}
        customStyles={{container: {height: 300, borderTopLeftRadius: 24, borderTopRightRadius: 24, padding: 24}}}
      >
        <Typography>Contenido</Typography>
      </Drawer>
      <Modal isVisible={open === 'modal'} onBackdropPress={close} onBackButtonPress={close}>
        <View style={{padding: 24, borderRadius: 16, backgroundColor: 'white'}}>
          <Typography>¿Qué tan probable es que nos recomiendes?</Typography>
        </View>
      </Modal>
    </Section>
  );
}

/**
 * Declared at module level so that the sheet gets the same component type on each render; one
 * created inside SheetSamples would be a new type each time, and React would remount the icon.
 */
const CloseIcon = () => <Icon name="RoundedCloseIcon" />;
const BackIcon = () => <Icon name="ArrowBackV2" />;

/**
 * The fixed height gives the adapter an area to fill, since the scrolling page around it sets
 * none.
 */
export function InformationSamples() {
  return (
    <View style={{height: 700, backgroundColor: 'white'}}>
      <ModalInformativeScreenAdapter
        title="Tu cuenta está suspendida"
        subtitle="Escríbenos y te ayudamos"
        imageSrc={require('../src/icons/images/ErrorCircle.png')}
        buttonText="Hablar con soporte"
        secondButtonText="Ahora no"
        showCloseIcon
        handleCloseIcon={() => {}}
      />
    </View>
  );
}

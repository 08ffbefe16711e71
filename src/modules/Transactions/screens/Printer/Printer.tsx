/*
 * Shows the printer settings, or only a permission message while Bluetooth may not be used.
 * Printers, selection, paper size and connection state live in the shared printer store, and the
 * screen itself keeps just the open sheet and whether a test print is running. Presses go to the
 * printer service, whose outcome is read back from the store rather than from return values.
 * Opening the list and connecting first check that Bluetooth is on, and open the sheet that offers
 * to switch it on if it is not.
 */
import {
  Button,
  RadioButtonContainer,
  resPx,
  TopAlert,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {EPrinterSize, usePrinterConfigStore} from '@/modules/Transactions/printing/printerConfigStore';
import {
  connectPrinter,
  disconnectPrinter,
  getPrintersList,
  handleChangePrinter,
  print,
} from '@/modules/Transactions/printing/printerService';
import type {PrinterDevice} from '@/platform/printer/types';
import {PrinterBluePermissions} from './PrinterBluePermissions';
import {PrinterListBottomSheet} from './PrinterListBottomSheet';
import {PrinterOptionsFooter} from './PrinterOptionsFooter';
import {TurnOnBlueBottomSheet} from './TurnOnBlueBottomSheet';
import {usePrinterBluetooth} from './usePrinterBluetooth';
import {usePrinterTest} from './usePrinterTest';

/**
 * The id of an entry is also its position, so the value the radio group hands back can index this
 * same array.
 */
const PAPER_SIZES = Object.values(EPrinterSize).map((name, id) => ({id, name}));

/** Where the user chooses, connects and tries out the printer for receipts. */
export function Printer() {
  const {t} = useTranslation('translation', {keyPrefix: 'print'});
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {insets});
  // The answer is still unknown on the first render and counts as no permission, so the permission
  // message shows until the first check is done.
  const {hasBluPermission, cantHasBlue, checkBluetooth, requestBlueOn, openSettings} = usePrinterBluetooth();
  const {generateTestContent} = usePrinterTest();
  const {
    printers,
    selectedPrinter,
    selectedPaperSize,
    isPrinterConnected,
    errorConnect,
    connectLoading,
    setSelectedPaperSize,
  } = usePrinterConfigStore((config) => config);
  // One state for both sheets, so they can't be open together. The turnOn sheet closes once the
  // request to switch Bluetooth on succeeds, and stays open for another try if it is rejected.
  const [openSheet, setOpenSheet] = useState<'list' | 'turnOn'>();
  const [isTesting, setIsTesting] = useState(false);
  const closeSheet = () => setOpenSheet(undefined);

  // Must stay below the hooks, which React needs called in the same order on every render.
  if (!hasBluPermission) {
    return (
      <View style={style.screen}>
        <PrinterBluePermissions cantHasBlue={cantHasBlue} onGetPermissions={openSettings} />
      </View>
    );
  }

  const openList = async () => {
    if (!(await checkBluetooth())) return setOpenSheet('turnOn');
    // If they can't be read, the printers of the last time are still there.
    await getPrintersList().catch(() => {});
    // Opened only after the reading has ended, so the sheet doesn't show the old list first and
    // then change under the user's finger.
    setOpenSheet('list');
  };
  const choosePrinter = (device: PrinterDevice) => {
    // Not awaited: the sheet closes at once, and the rest of the screen follows the store.
    void handleChangePrinter(device);
    closeSheet();
  };
  const connect = async () => {
    if (!selectedPrinter) return;
    // Checked again here, since Bluetooth may have been switched off after the printer was chosen.
    if (await checkBluetooth()) await connectPrinter(selectedPrinter);
    else setOpenSheet('turnOn');
  };
  const printTest = async () => {
    // Set before the print starts, so the footer shows its spinner and drops further presses until
    // the print has ended.
    setIsTesting(true);
    await print(generateTestContent());
    setIsTesting(false);
  };

  return (
    <View style={style.screen}>
      <ScrollView contentContainerStyle={style.controls}>
        <Button
          useNunito
          type="printer"
          Label={selectedPrinter?.device_name || t('selectPrinter')}
          isPrinterSelected={Boolean(selectedPrinter)}
          iconWidth={resPx(26)}
          iconHeight={resPx(26)}
          containerStyle={style.chooser}
          onPress={openList}
        />
        <Typography variant="s" textStyle={style.hint}>
          {t('blueSelectLabel')}
        </Typography>
        <Typography role="heading" fontWeight="800" textStyle={style.heading}>
          {t('paperSize')}
        </Typography>
        <RadioButtonContainer
          data={PAPER_SIZES}
          activeIndex={PAPER_SIZES.findIndex(({name}) => name === selectedPaperSize)}
          disabledGroup={!selectedPrinter}
          setValue={(index) => setSelectedPaperSize(PAPER_SIZES[index]!.name)}
        />
      </ScrollView>
      <View style={style.footer}>
        {(errorConnect || isPrinterConnected) && <PrinterConnectionAlert isError={errorConnect} />}
        <PrinterOptionsFooter
          connectLoading={connectLoading}
          printingLoading={isTesting}
          hasPrinterSelected={Boolean(selectedPrinter)}
          isPrinterConnected={isPrinterConnected}
          onPressConnect={connect}
          onPressPrintTest={printTest}
          onPressDisconnect={disconnectPrinter}
        />
      </View>
      <PrinterListBottomSheet
        isVisible={openSheet === 'list'}
        printerList={printers}
        selectedPrinter={selectedPrinter}
        onSelectedPrinter={choosePrinter}
        onClose={closeSheet}
      />
      <TurnOnBlueBottomSheet
        isVisible={openSheet === 'turnOn'}
        onClose={closeSheet}
        onRequestBlueOn={() => void requestBlueOn().then(closeSheet, () => {})}
      />
    </View>
  );
}

/**
 * Shown after a failed connection or while connected. If both flags are set the error wins,
 * because isError is errorConnect itself: true reads the texts under print.alerts.error, false
 * those under print.alerts.success.
 */
function PrinterConnectionAlert({isError}: {isError: boolean}) {
  const {t} = useTranslation('translation', {keyPrefix: `print.alerts.${isError ? 'error' : 'success'}`});
  return <TopAlert withBorder type={isError ? 'danger' : 'success'} text={t('title')} description={t('message')} />;
}

/**
 * The safe area is added to the footer's own padding, not used in its place: a spacing of 16 and
 * an inset of 34 give 50, which keeps the buttons clear of the system bar at the bottom.
 */
function createStyles({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) {
  const {gray_100, gray_500, gray_800, white} = colors.neutrals;

  return StyleSheet.create({
    screen: {flex: 1, backgroundColor: gray_100},
    controls: {padding: spacing.m},
    chooser: {borderWidth: 1, borderColor: gray_500, backgroundColor: white},
    hint: {marginTop: spacing.xs, color: gray_800},
    heading: {marginTop: spacing.l, marginBottom: spacing.s},
    footer: {gap: spacing.m, padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
  });
}

import {StyleSheet} from 'react-native';
import {TallimoTheme, Theme, TYPOGRAPHY} from '@/modules/core/design/legacy/appTheme';
import {windowHeight} from '@/modules/core/design/legacy/sharedTokens';

const {FONT_SIZE, PALETTE, W} = TallimoTheme;

// The looks of the first dialogs, fields and scanner, for modules that still draw their own.

export {ModalStyles} from '@/modules/core/design/legacy/ModalStyles';

export const ModalBottomStyles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    width: '100%',
    padding: 0,
    backgroundColor: 'white',
    elevation: 0,
  },
});

export const CheckBoxStyles = StyleSheet.create({
  container: {aspectRatio: 1, borderWidth: 1, marginRight: W.m},
  inner: {width: W.m, height: W.m, borderRadius: W.s * 0.5},
  iconCheck: {
    width: '80%',
    height: 8,
    marginBottom: 2,
    borderColor: 'white',
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{rotate: '-55deg'}],
  },
});

export const BarcodeScannerStyles = StyleSheet.create({
  container: {flex: 1, backgroundColor: 'black'},
  camera: {flex: 1, width: '100%'},
  title: {...TYPOGRAPHY.bold, fontSize: FONT_SIZE.l, color: 'white'},
  hint: {fontSize: Theme.FONT_SIZE.xs_1, color: 'white'},
  containerButtom: {height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: PALETTE.green},
  textButtom: {...TYPOGRAPHY.bold, fontSize: FONT_SIZE.m, color: 'white'},
});

export const CountryStyles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center'},
  close: {width: '10%'},
  title: {...TYPOGRAPHY.bold, flex: 1, textAlign: 'center', fontSize: FONT_SIZE.l, color: PALETTE.secondary},
});

export const InputStyle = StyleSheet.create({
  label: {fontSize: Theme.FONT_SIZE.s},
  required: {fontSize: Theme.FONT_SIZE.s},
  error: {...TYPOGRAPHY.bold, textAlign: 'right', color: PALETTE.red},
  moneyFeedback: {backgroundColor: PALETTE.secondary},
  moneyFeedbackText: {color: PALETTE.white},
  concept: {backgroundColor: PALETTE.white},
  location: {backgroundColor: PALETTE.white},
  keypad: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: windowHeight * 0.4,
    flexDirection: 'row',
    flexWrap: 'wrap',
    backgroundColor: PALETTE.white,
  },
  key: {width: '25%', height: '20%', alignItems: 'center', justifyContent: 'center'},
  smallInput: {textAlign: 'right', fontSize: FONT_SIZE.s},
  divider: {height: 1, backgroundColor: PALETTE.mediumLightGray},
});

export const InputPhoneStyles = StyleSheet.create({
  country: {flexDirection: 'row', alignItems: 'center'},
  flag: {width: FONT_SIZE.xl * 1.2, height: FONT_SIZE.xl * 1.2},
  code: {fontSize: FONT_SIZE.m},
  input: {maxWidth: '75%'},
});

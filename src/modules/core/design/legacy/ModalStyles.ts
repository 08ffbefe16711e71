/*
 * Holds the look of a modal: a white rounded box 80% wide, and a layer of 70% black that fills its
 * parent.
 */
import {StyleSheet} from 'react-native';

export const ModalStyles = StyleSheet.create({
  overlay: {
    width: '80%',
    borderRadius: 20,
    backgroundColor: 'white',
    elevation: 0,
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  overlayCustom: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    backgroundColor: 'rgba(0,0,0,0.7)',
    zIndex: 1,
  },
});

/*
 * Holds the styles of a modal's white box and of the dark layer behind or around it.
 */
import {StyleSheet} from 'react-native';
import {TallimoTheme, Theme, TYPOGRAPHY} from './appTheme';
import {windowHeight} from './sharedTokens';

const {FONT_SIZE, PALETTE, W} = TallimoTheme;

/**
 * The percentages refer to the parent, so `overlayCustom` covers the whole screen only inside a
 * parent that does.
 */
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

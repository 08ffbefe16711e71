import type {ViewCapture} from './types';

/** Dots to a point: what a phone gives, also for a computer's coarser screen. */
const SHARP = 3;

export const viewCapture: ViewCapture = {
  async capture(view) {
    const {default: html2canvas} = await import('html2canvas');
    const canvas = await html2canvas(view.current as unknown as HTMLElement, {
      scale: Math.max(SHARP, window.devicePixelRatio),
      useCORS: true,
      // Words are measured in a copy of the page, which lacks the faces that a script has loaded.
      onclone: (copy) => document.fonts.forEach((face) => copy.fonts.add(face)),
    });
    return canvas.toDataURL('image/png');
  },
};

import type {ScannedCode} from '@/platform/camera/types';
import {device} from '@/platform/device';

/** In fractions of the app's window. */
const SCAN_AREA = {x: 0.2, y: 0.55, width: 0.6, height: 0.24};

/** Where the screen draws its window, which is somewhat higher. */
const DRAWN_WINDOW = {y: 0.38, height: 0.24};

const minBarcodeSizeRatio = 0.3;
const positionTolerance = 0.15;
const rightBoundaryTolerance = 0.4;

export function isBarcodeInScanArea({frame}: ScannedCode) {
  if (!frame) return false;

  const window = device.windowSize();
  const left = frame.x / window.width;
  const top = frame.y / window.height;
  const width = frame.width / window.width;
  const height = frame.height / window.height;

  const middle = top + height / 2;
  const isInDrawnWindow = middle >= DRAWN_WINDOW.y && middle <= DRAWN_WINDOW.y + DRAWN_WINDOW.height;
  const isInScanArea =
    top >= SCAN_AREA.y - positionTolerance && top + height <= SCAN_AREA.y + SCAN_AREA.height + positionTolerance;

  return (
    left >= SCAN_AREA.x - positionTolerance &&
    left + width <= SCAN_AREA.x + SCAN_AREA.width + rightBoundaryTolerance &&
    (isInDrawnWindow || isInScanArea) &&
    width >= SCAN_AREA.width * minBarcodeSizeRatio
  );
}

import type {ScannedCode} from '@/platform/camera/types';
import {device} from '@/platform/device';

/** In fractions of the app's window. */
const SCAN_AREA = {x: 0.2, y: 0.55, width: 0.6, height: 0.24};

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

  return (
    left >= SCAN_AREA.x - positionTolerance &&
    left + width <= SCAN_AREA.x + SCAN_AREA.width + rightBoundaryTolerance &&
    top >= SCAN_AREA.y - positionTolerance &&
    top + height <= SCAN_AREA.y + SCAN_AREA.height + positionTolerance &&
    width >= SCAN_AREA.width * minBarcodeSizeRatio
  );
}

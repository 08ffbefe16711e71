interface FoundCode {
  rawValue: string;
  boundingBox: Pick<DOMRectReadOnly, 'x' | 'y' | 'width' | 'height'>;
}

interface Detector {
  detect(picture: HTMLCanvasElement): Promise<FoundCode[]>;
}

declare global {
  interface Window {
    /** Some browsers have it and can read no code with it. */
    BarcodeDetector?: {
      new (options: {formats: string[]}): Detector;
      getSupportedFormats(): Promise<string[]>;
    };
  }
}

const FORMATS = ['upc_a', 'ean_13'];

/** The browser's own reader, or ours where it has none. */
export async function openReader(): Promise<Detector> {
  const {BarcodeDetector} = window;
  const known = (await BarcodeDetector?.getSupportedFormats()) ?? [];
  if (BarcodeDetector && FORMATS.every((format) => known.includes(format))) {
    return new BarcodeDetector({formats: FORMATS});
  }

  const {readCode} = await import('./readCode');
  return {
    async detect(canvas) {
      const code = readCode(canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height));
      return code ? [code] : [];
    },
  };
}

import type {ImageProps, ViewProps} from 'react-native';

export interface LaunchScreen {
  /** Keeps the native launch screen up until `hide`; call it before the first drawing. */
  keep(): void;
  /** Fades the launch screen out. Harmless when it is gone already. */
  hide(): Promise<void>;
  /**
   * Takes over from the launch screen without a seam: draw `container` with `logo` inside,
   * and once both are on the screen the native one is hidden and `animate` runs.
   */
  useHandOver(animate: () => void): {
    container: Pick<ViewProps, 'style' | 'onLayout'>;
    logo: Pick<ImageProps, 'source' | 'style' | 'resizeMode' | 'onLoadEnd'>;
  };
}

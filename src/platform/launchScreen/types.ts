import type {ImageProps, ViewProps} from 'react-native';

/** The same values as those of the native launch screen. */
interface LaunchScreenLook {
  backgroundColor: string;
  logo: ImageProps['source'];
  logoWidth: number;
  logoHeight: number;
}

export interface LaunchScreen {
  /** Keeps the native launch screen up until `hide`; call it before the first drawing. */
  keep(): void;
  /** Fades the launch screen out. Harmless when it is gone already. */
  hide(): void;
  /**
   * Takes over from the launch screen without a seam: draw a view with the properties of `container` and in it
   * an image with those of `logo`. Once both are on the screen the native one goes and `animate` runs.
   */
  useHandOver(
    look: LaunchScreenLook,
    animate: () => void,
  ): {
    container: Pick<ViewProps, 'style' | 'onLayout'>;
    logo: Pick<ImageProps, 'source' | 'style' | 'resizeMode' | 'onLoadEnd'>;
  };
}

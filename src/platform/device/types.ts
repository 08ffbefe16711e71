export interface Device {
  platformName: 'android' | 'ios' | 'web';
  /** Made by Apple, whatever the app runs in. */
  isApple: boolean;
  appVersion: string;
  bundleId: string;
  /** Two capital letters such as "CO"; "" when the device doesn't tell. */
  regionCode(): string;
  /** A tag such as "es-CO". */
  localeIdentifier(): string;
  /** Language tags, the most wanted first. */
  preferredLanguages(): string[];
  /** An IANA name such as "America/Bogota". */
  timeZone(): string;
  /** Size of the app's own window: on a wide screen the browser app runs in a frame as wide as a phone. */
  windowSize(): {width: number; height: number};
}

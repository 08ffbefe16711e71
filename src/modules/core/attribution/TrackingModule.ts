import type {Attribution} from '@/platform/attribution/types';

export const Platform = {ANDROID: 'android', IOS: 'ios', WEB: 'web'} as const;
export type Platform = (typeof Platform)[keyof typeof Platform];

interface TrackingOptions {
  platform: Platform;
  singular: {
    /** The service's client, which comes from the caller. */
    sdk: Attribution;
    apiKey: string;
    secretKey: string;
    userId?: string;
    /** The push tokens of Android and of iOS, by which the service notices that the app was removed. */
    fcmToken?: string;
    apnsToken?: string;
    singularLinkCallBack?: (params: {deeplink: string}) => void;
    /** Names a web page to the service. */
    productId?: string;
  };
}

interface Revenue {
  /** Without one it is the service's plain revenue event. */
  event?: string;
  currency?: string;
  value: number;
  purchase?: unknown;
}

function startSingular({platform, singular}: TrackingOptions) {
  const {sdk, apiKey: key, secretKey: secret, userId, productId, singularLinkCallBack: onLink} = singular;
  const isWeb = platform === Platform.WEB;
  let defaultCurrency: string | undefined;

  const setUninstallToken = (token: string) => {
    if (isWeb) throw new Error('This method not working on web');
    sdk.setUninstallToken(token);
  };

  void sdk.start(isWeb ? {key, secret, userId, productId} : {key, secret, userId, onLink, adNetworkAttribution: true});
  const token = {android: singular.fcmToken, ios: singular.apnsToken, web: undefined}[platform];
  if (token) setUninstallToken(token);

  return {
    event: (name: string, parameters?: Record<string, unknown>) => sdk.logEvent(name, parameters),
    setUserID: (id: string) => sdk.setUserId(id),
    unsetUserId: () => sdk.clearUserId(),
    /** The currency of revenues that name none. */
    setCurrency: (currency: string) => void (defaultCurrency = currency),
    revenue: ({event: name, currency = defaultCurrency, value: amount, purchase}: Revenue) =>
      sdk.logRevenue({name, currency, amount, purchase}),
    setUninstallToken,
  };
}

/** The attribution service behind one object. There is nothing to track with until `trackingInit` has run. */
export const TrackingModule = {
  Tracking: undefined as {Singular: ReturnType<typeof startSingular>} | undefined,

  trackingInit(options: TrackingOptions) {
    TrackingModule.Tracking = {Singular: startSingular(options)};
  },
};

/*
 * The back end describes most of the wallet's screens, and the app draws what it says. A description is data, never
 * code: it can only name what stands here. Both sides read this file, so it imports nothing of either.
 */

export const VIEWS = [
  'walletHome',
  'walletSeeMoreOptions',
  'walletConsignmentHistory',
  'walletBankInformationCard',
  'walletTransactionDetail',
  'walletNegativeEntryDetail',
  'walletDisbursementDetail',
  'walletDisbursementOnDemandDetail',
  'walletCreditApplication',
  'walletBankInformation',
  'walletEditBankInformationView',
  'walletInformationMpos',
  'walletMoneyFlow',
  'walletVerifyDisbursement',
] as const;
export type ViewName = (typeof VIEWS)[number];

/** What is asked for with each view. Dates among the `params` travel as ISO texts. */
export interface ViewRequest {
  view: ViewName;
  params: Record<string, unknown>;
  userId?: string;
  storeId?: string;
  appVersion: string;
  platform: {os: 'android' | 'ios' | 'web'; target: 'native'};
  timezone: string;
}

/** One thing to draw. Later rules of its `style` win over earlier ones, and a `style` among its `props` over all. */
export interface ViewNode {
  type: string;
  props?: Record<string, ViewValue>;
  style?: StyleRule[];
  children?: ViewChild[];
}
export type ViewChild = ViewNode | ViewMarker | string;
export type StyleRule = [name: StyleRuleName, ...values: (string | number)[]];

/** Plain JSON, with markers anywhere inside. */
export type ViewValue = string | number | boolean | null | ViewMarker | ViewValue[] | {[name: string]: ViewValue};

/** A record with one of these members alone stands for something that JSON can't say. */
type ViewMarker =
  /** A value of the device that the screen hands to its view, read at every drawing. */
  | {$native: string}
  /** The component itself, for a property that takes one. */
  | {$component: string}
  /** The drawn node. */
  | {$node: ViewNode}
  /** A function that draws the node. */
  | {$render: ViewNode}
  /** A function that starts the actions in order. It gives false when a `fetch` among them failed. */
  | {$do: ViewAction[]}
  /** What the nearest `$render` or `$do` was called with, by position and path, such as "0.item.amount". */
  | {$arg: string};

export interface ViewAction {
  action: ActionName;
  args?: ViewValue;
}

export const ACTIONS = [
  'navigate',
  'sendEvent',
  'openLink',
  'openActivationDrawer',
  'closeActivationDrawer',
  'openCreditApplicationDrawer',
  'openDisbursementOnDemandDrawer',
  'openRechargeBagActivation',
  'openSupportCTA',
  'openSendReportEmailDrawer',
  'openSuccessfulCreateDisbursement',
  'openErrorCreateDisbursement',
  'fetch',
  'openDrawer',
  'openAlert',
  'closeDrawer',
  'openRechargeErrorModal',
  'openSuccessfulRechargeModal',
  'closeRechargeErrorModal',
  'closeSuccessfulRechargeModal',
  'goBack',
  'openGamificationDrawer',
] as const;
export type ActionName = (typeof ACTIONS)[number];

const ICONS = [
  ...['POS', 'Box', 'Bank', 'Info', 'More', 'User', 'Mail', 'Coins', 'Phone', 'Clock', 'Sheet', 'Error', 'Dummy'],
  ...['Close', 'Money', 'GoBack', 'Reload', 'Wallet', 'Rewards', 'Chevron', 'Warning', 'Message', 'Balance'],
  ...['Calendar', 'Question', 'Whatsapp', 'CheckMark', 'Movements', 'CloseLine', 'Transaction', 'BagMoneyFlow'],
  'ErrorOutlined',
];

/** Components of the wallet, each with the members that it carries and whether it can be drawn without one. */
const COMPONENTS: Record<string, {members?: string[]; isDrawable?: false}> = {
  Tab: {members: ['Navigator', 'Screen'], isDrawable: false},
  Box: {},
  Row: {},
  Text: {members: ['Xs', 'Sm', 'M', 'L', 'Xl']},
  Touchable: {},
  Icon: {members: ICONS.map((name) => `Interface.${name}`), isDrawable: false},
  Tag: {},
  Avatar: {members: ['Icon', 'Image', 'Initials']},
  Palace: {},
  Button: {},
  Content: {},
  Divider: {members: ['H', 'V']},
  HelpButton: {},
  IconButton: {},
  UnsafeBold: {},
  UnsafeCard: {},
  DrawerBody: {},
  DrawerHeader: {members: ['Text', 'Illustration']},
  DrawerFooter: {},
  SelectItem: {},
  CopilotStep: {},
  WalkthroughableView: {},
  FetchButton: {},
  FetchIconButton: {},
  RadioButton: {},
  AlertMessage: {},
  Form: {},
  SubmitButton: {},
  FormTextField: {},
  FormEmailField: {},
  FormSelectField: {},
  FormCurrencyField: {},
  FormCheckboxField: {},
  FormRadioGroupField: {},
  TransactionRow: {},
  WalletTransactionItem: {},
  EmptyStateView: {},
  ErrorHandlerView: {},
  POSActivationDrawer: {},
  RotatedTransactionIcon: {},
  RotatedErrorIcon: {},
  TabNavigator: {},
};

/** The platform's own elements. */
export const ELEMENTS = [
  ...['view', 'text', 'image', 'flat-list', 'scroll-view', 'touchable-opacity'].flatMap((name) => [
    `rn-${name}`,
    `rn-animated-${name}`,
  ]),
  ...['svg', 'circle', 'ellipse', 'g', 'text', 'tspan', 'textPath', 'path', 'polygon', 'polyline', 'line', 'rect'],
  ...['use', 'image', 'symbol', 'defs', 'linearGradient', 'radialGradient', 'stop', 'clipPath', 'pattern', 'mask'],
  ...['marker', 'foreignObject'],
];

/** Every `type` and `$component` that a view can name, such as "Box", "Text.Sm" or "Icon.Interface.Bank". */
export const DRAWABLES: ReadonlySet<string> = new Set([
  ...ELEMENTS,
  ...Object.entries(COMPONENTS).flatMap(([name, {members = [], isDrawable = true}]) => [
    ...(isDrawable ? [name] : []),
    ...members.map((member) => `${name}.${member}`),
  ]),
]);

export const STYLE_RULES = [
  ...(['inset', 'absolute', 'relative', 'top', 'left', 'right', 'bottom', 'row', 'col', 'self', 'flex'] as const),
  ...(['wrap', 'center', 'nowrap', 'align', 'justify', 'bg', 'op', 'w', 'h', 'u', 'font', 'text', 'bold'] as const),
  ...(['color', 'ff', 'fw', 'fs', 'lh', 'm', 'mx', 'my', 'mt', 'mr', 'mb', 'ml', 'p', 'px', 'py', 'pt'] as const),
  ...(['pr', 'pb', 'pl', 'r', 'rt', 'rr', 'rb', 'rl', 'rtr', 'rbr', 'rbl', 'rtl', 'b', 'bx', 'by', 'bt'] as const),
  ...(['br', 'bb', 'bl'] as const),
];
export type StyleRuleName = (typeof STYLE_RULES)[number];

/** A recharge, payout or account change is sent with a ticket of its own to one of these, below the views' address. */
export type MoneyAction = 'quick-payout' | 'recharge' | 'bank-account';

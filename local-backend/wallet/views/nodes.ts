import {formatInTimeZone} from 'date-fns-tz/formatInTimeZone';
import {es} from 'date-fns/locale/es';
import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {formatCurrency} from '@/legacy-microfrontends/Wallet/utils/formatCurrency';
import type {
  ActionName,
  ViewAction,
  ViewChild,
  ViewNode,
  ViewValue,
} from '@/legacy-microfrontends/Wallet/views/viewLanguage';

export type Props = Record<string, ViewValue>;
type Part = ViewChild | false | undefined;

/** One thing to draw. Parts that are false are left out. */
export const node = (type: string, props: Props = {}, ...children: Part[]): ViewNode => ({
  type,
  props,
  children: children.filter((child) => child !== false && child !== undefined),
});

export const native = (name: string) => ({$native: name});
export const icon = (name: string) => ({$component: `Icon.Interface.${name}`});
export const arg = (path: string) => ({$arg: path});
export const act = (action: ActionName, args?: ViewValue): ViewAction => ({action, ...(args !== undefined && {args})});
export const run = (...actions: ViewAction[]) => ({$do: actions});

/** Opens a screen of the wallet. One that is open below comes back instead of being opened again. */
export const open = (screen: (typeof ROUTES)[keyof typeof ROUTES], params?: Props) =>
  act('navigate', {
    stack: ROUTES.WALLET_NAVIGATION_STACK,
    screen,
    args: {pop: true, ...(params && {params})},
  });

export const track = (name: string, types = ['amplitude', 'braze']) => act('sendEvent', {types, name});

/** "$1.234,50" */
export const money = (amount: number) => formatCurrency(amount, {whitespace: false});

/** "7 dic 3:03 PM" on the clock of whoever looks. */
export const moment = (instant: number, timeZone: string) =>
  formatInTimeZone(instant, timeZone, 'd MMM h:mm a', {locale: es});

/** A page that scrolls, with its first card on the coloured band. */
export const page = (...children: Part[]) => drawPage(true, children);

/** A page that only says something. */
export const notice = (texts: Props, ...buttons: Part[]) =>
  drawPage(false, [node('EmptyStateView', texts, ...buttons)]);

const drawPage = (lined: boolean, children: Part[]) =>
  node(
    'Content',
    {lined},
    node(
      'rn-scroll-view',
      {
        showsVerticalScrollIndicator: false,
        contentContainerStyle: {flexGrow: 1, paddingHorizontal: 16, paddingBottom: 24},
      },
      ...children,
    ),
  );

export const card = (...children: Part[]) => node('UnsafeCard', {}, ...children);
export const line = () => node('Divider.H', {gap: 'xs'});

/** A label with its value at the other end. */
export const figure = (label: string, value: string, {isStrong = false} = {}) =>
  node(
    'Row',
    {justify: 'space-between', align: 'center', padding: 'xxs 0'},
    node('Text.Sm', {expand: true, color: 'neutrals.800'}, label),
    isStrong
      ? node('Text.M', {bold: true, lines: 1, margin: {left: 'xs'}}, value)
      : node('Text.Sm', {bold: true, lines: 1, color: 'neutrals.800', margin: {left: 'xs'}}, value),
  );

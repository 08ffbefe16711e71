/*
 * Feeds wrong values to the wallet components and checks that they neither throw nor show traces
 * of bad data. The first test gives one wrong value to all the listed properties of a component at
 * once, value after value. The second checks that an unknown colour, size or kind draws exactly
 * what the usual one draws. Both render inside the same providers, and console warnings are
 * silenced before each case.
 */
import {render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ComponentType, ReactElement, ReactNode} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Avatar} from './badges/Avatar';
import {StatusIndicator} from './badges/StatusIndicator';
import {Tag} from './badges/Tag';
import {Icon} from './icons/Icon';
import {AlertMessage} from './messages/AlertMessage';
import {Message} from './messages/Message';
import {Drawer} from './overlays/Drawer';
import {DrawerBody, DrawerFooter, DrawerHeader} from './overlays/DrawerParts';
import {ResultModal} from './overlays/ResultModal';
import {BalanceReceivable} from './page/BalanceReceivable';
import {ContentHolder} from './page/ContentHolder';
import {TabNavigator} from './page/TabNavigator';
import {TopBar} from './page/TopBar';
import {TransactionRow} from './rows/TransactionRow';
import {WalletTransactionItem} from './rows/WalletTransactionItem';
import {EmptyStateView} from './states/EmptyStateView';
import {ErrorHandler} from './states/ErrorHandler';
import {ErrorHandlerView} from './states/ErrorHandlerView';
import {HelpWhatsappFooter} from './support/HelpWhatsappFooter';

/**
 * Fixed measures let SafeAreaProvider draw its children at once; without them it waits for a
 * native layout event that does not come in a test.
 */
const metrics = {insets: {top: 0, right: 0, bottom: 0, left: 0}, frame: {x: 0, y: 0, width: 390, height: 844}};

const Surroundings = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <ThemeProvider>{children}</ThemeProvider>
  </SafeAreaProvider>
);

/**
 * Chosen to look nearly right as well as plainly wrong: '2030-13-45' has the form of a date but a
 * thirteenth month, and {uri: 5} has the form of an image source. Plain objects matter because
 * React throws when one is drawn as a child. The falsy and truthy values also switch flags such as
 * isVisible off and on.
 */
const WRONG_VALUES = [undefined, null, '', 'huge', '2030-13-45', 7, true, {}, {uri: 5}, ['m'], [{}]];

/**
 * Properties are one string of names separated by single spaces, which the test splits. A property
 * added to a component is not tried until its name is added here.
 */
const components: [name: string, Component: unknown, properties: string][] = [
  ['Icon', Icon.Interface.Bank, 'fill width height viewBox transform rotation style'],
  ['Tag', Tag, 'children size hierarchy color Icon onClose margin style'],
  ['Avatar', Avatar, 'children type size color Icon source margin style'],
  ['Avatar.Icon', Avatar.Icon, 'size color Icon'],
  ['Avatar.Image', Avatar.Image, 'size color source'],
  ['Avatar.Initials', Avatar.Initials, 'size color children'],
  ['DrawerHeader', DrawerHeader, 'type title illustration children padding style'],
  ['DrawerBody', DrawerBody, 'children padding style'],
  ['DrawerFooter', DrawerFooter, 'children padding style'],
  ['AlertMessage', AlertMessage, 'hierarchy children isVisible onClose textProps margin style'],
  ['Message', Message, 'type children withIcon style'],
  [
    'TransactionRow',
    TransactionRow,
    'Icon color name value surname time state timeFormat formatTime formatValue onPress disabled style',
  ],
  [
    'WalletTransactionItem',
    WalletTransactionItem,
    'concept product date value status ItemType onPress disabled withBorder withNavigationStyle',
  ],
  [
    'EmptyStateView',
    EmptyStateView,
    'type sourceScreen title message source imgProps hasCTA onPressCTA justify children',
  ],
  ['ErrorHandler', ErrorHandler, 'errorType sourceScreen message'],
  ['ErrorHandlerView', ErrorHandlerView, 'errorType sourceScreen title message'],
  ['TabNavigator', TabNavigator, 'state descriptors TOTAL_TABS'],
  ['StatusIndicator', StatusIndicator, 'status'],
  ['TopBar.Internal', TopBar.Internal, 'title onBackPress backPressProps actionStart actionEnd style'],
  ['ContentHolder', ContentHolder, 'children style testID'],
  ['Drawer', Drawer, 'isVisible onDismiss contentProps children'],
  ['ResultModal', ResultModal, 'isVisible status onBack onClose children'],
  ['BalanceReceivable', BalanceReceivable, 'amount hasMoneyPending hasAllActiveProducts'],
  ['HelpWhatsappFooter', HelpWhatsappFooter, 'helpText'],
];

// The drawing package warns of each wrong value.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it.each(components)('%s stands whatever the back end sends', (_name, component, properties) => {
  // The cast drops the component's own property types, which would otherwise forbid the wrong
  // values.
  const Component = component as ComponentType<Record<string, unknown>>;

  for (const value of WRONG_VALUES) {
    // For 'children style testID' and the value 7 this gives {children: 7, style: 7, testID: 7}.
    const wrongProps = Object.fromEntries(properties.split(' ').map((property) => [property, value]));
    expect(() => render(<Component {...wrongProps} />, {wrapper: Surroundings})).not.toThrow();
    // Finds bad values that were turned into text, such as 'Invalid Date' or '[object Object]'. A
    // numeric NaN in a style would pass, since JSON writes it as null, and undefined properties
    // are left out of the JSON. The word null is not searched for, because a component that draws
    // nothing gives just that.
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/NaN|undefined|Invalid|\[object/);
  }
});

// As a view of the back end might name a colour, a size or a kind.
const unknown = 'unknown' as never;

// Each pair holds an element with unknown names and its expected equal. An unknown Tag colour is
// gray, an unknown message kind is info, and the other unknown names must act as if left out.
it.each([
  [<Tag key="1" size={unknown} hierarchy={unknown} color={unknown} />, <Tag key="1" color="gray" />],
  [<Avatar key="2" type="initials" size={unknown} color={unknown} />, <Avatar key="2" type="initials" />],
  [
    <AlertMessage key="3" hierarchy={unknown} onClose={false} />,
    <AlertMessage key="3" hierarchy="info" onClose={false} />,
  ],
  [<Message key="4" type={unknown} />, <Message key="4" type="info" />],
])('draws an unknown name as the usual one', (element, usual) => {
  // Compares whole trees, so a difference in style fails as much as one in text.
  const draw = (drawn: ReactElement) => render(drawn, {wrapper: Surroundings}).toJSON();
  expect(draw(element)).toEqual(draw(usual));
});

import {renderHook} from '@testing-library/react-native';
import '@/modules/core/config/initConfig';
import {productAnalytics} from '@/platform/productAnalytics';
import {useChangeTabEvent} from './useChangeTabEvent';

const mockAddListener = jest.fn((_event: string, _listener: (event: object) => void) => () => {});
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({addListener: mockAddListener})}));
jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {API_KEY_AMPLITUDE: 'key'}}));

const open = (route: object) => mockAddListener.mock.lastCall?.[1]({data: {state: {index: 0, routes: [route]}}});
const openTab = (name: string) => open({name: 'WelcomeTabs', state: {index: 0, routes: [{name}]}});

it('tells when somebody comes home, and from where', () => {
  const logEvent = jest.spyOn(productAnalytics, 'logEvent').mockImplementation();
  renderHook(useChangeTabEvent);

  for (const tab of ['Home', 'Inventory', 'Home', 'Balance', 'Home', 'Debts', 'Tables']) openTab(tab);
  open({name: 'Profile'});
  openTab('Home');

  expect(logEvent.mock.calls).toEqual([
    ['navbar_tab_opened', {button: 'home'}],
    ['navbar_tab_opened', {button: 'home', origin_page: 'balance'}],
    ['navbar_tab_opened', {button: 'home', origin_page: 'debts'}],
  ]);
});

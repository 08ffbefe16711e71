import {handleAttributionDeepLink} from '@/modules/core/attribution/handleAttributionDeepLink';
import {links} from '@/platform/links';
import {pushMessages} from '@/platform/pushMessages';
import type {PushMessage} from '@/platform/pushMessages/types';
import {generalRoutes} from './generalRoutes';

const LINK = 'tallimo://stats';
const CAMPAIGN = 'tallimo://home/attributions/A1?campaignId=C9';
const GOOGLES_ANSWER = 'com.tallimo.app:/oauthredirect?code=4%2F0A';
const withLink = (deeplink: string): PushMessage => ({data: {deeplink}});
const failing = () => Promise.reject(new Error('no service'));
const hanging = () => new Promise<never>(() => {});

const noteCampaign = jest.spyOn(handleAttributionDeepLink, 'execute').mockResolvedValue();

beforeEach(() => jest.clearAllMocks());

it.each([
  {case: 'the link before the message', link: async () => LINK, message: async () => withLink(CAMPAIGN), opens: LINK},
  {
    case: 'the message without a link',
    link: async () => null,
    message: async () => withLink(CAMPAIGN),
    opens: CAMPAIGN,
  },
  {
    case: 'the message after a sign-in',
    link: async () => GOOGLES_ANSWER,
    message: async () => withLink(LINK),
    opens: LINK,
  },
  {case: 'the link without a push service', link: async () => LINK, message: failing, opens: LINK},
  {case: 'the link with a silent push service', link: async () => LINK, message: hanging, opens: LINK},
  {case: 'the message when links fail', link: failing, message: async () => withLink(LINK), opens: LINK},
  {case: 'nothing without either', link: async () => null, message: async () => ({}), opens: null},
])('starts with $case', async ({link, message, opens}) => {
  jest.spyOn(links, 'getLaunchLink').mockImplementation(link);
  jest.spyOn(pushMessages, 'getLaunchMessage').mockImplementation(message);

  expect(await generalRoutes.getInitialURL()).toBe(opens);
  expect(noteCampaign.mock.calls).toEqual(opens ? [[opens]] : []);
});

it('opens later links of its own and tapped messages, and looks for their campaign first', () => {
  const addLinkListener = jest.spyOn(links, 'addListener').mockReturnValue(() => {});
  const onOpened = jest.spyOn(pushMessages, 'onOpened').mockReturnValue(() => {});
  const open = jest.fn();
  generalRoutes.subscribe(open);

  addLinkListener.mock.calls[0]![0](CAMPAIGN);
  addLinkListener.mock.calls[0]![0](GOOGLES_ANSWER);
  onOpened.mock.calls[0]![0](withLink(LINK));
  onOpened.mock.calls[0]![0]({notification: {title: 'Hola'}});

  expect(open.mock.calls).toEqual([[CAMPAIGN], [LINK]]);
  expect(noteCampaign.mock.calls).toEqual([[CAMPAIGN], [LINK]]);
});

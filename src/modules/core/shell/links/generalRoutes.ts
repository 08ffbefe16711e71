import {findFocusedRoute, type LinkingOptions} from '@react-navigation/native';
import {Platform} from 'react-native';
import {handleAttributionDeepLink} from '@/modules/core/attribution/handleAttributionDeepLink';
import {getENV} from '@/modules/core/config/env';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {links} from '@/platform/links';
import {isOwnLink} from '@/platform/links/prefixes';
import {pushMessages} from '@/platform/pushMessages';
import {findLinkAction} from './findLinkAction';
import {linkTree} from './linkTree';
import {readAddress, readLink} from './readLink';
import {waitingLink} from './waitingLink';

const defaultPrefix = 'tallimo://';
const universalLinkPrefix = `https://${getENV().LINK_HOST}`;

/** Nothing is drawn before the launch link is known, so no service may hold it up for long. */
const LAUNCH_LOOKUP_LIMIT = 1500;

function lookUp<Value>(lookup: Promise<Value>) {
  const limit = new Promise<null>((resolve) => setTimeout(resolve, LAUNCH_LOOKUP_LIMIT, null));
  return Promise.race([lookup.catch(() => null), limit]);
}

function noteLink(link: string) {
  handleAttributionDeepLink.execute(link);
  waitingLink.keep(link);
}

export const generalRoutes = {
  prefixes: [defaultPrefix, universalLinkPrefix],

  async getInitialURL() {
    const [link, message] = await Promise.all([lookUp(links.getLaunchLink()), lookUp(pushMessages.getLaunchMessage())]);
    const launchLink = (link && isOwnLink(link) ? link : message?.data?.deeplink) || null;
    if (launchLink) noteLink(launchLink);
    return launchLink;
  },

  subscribe(listener: (link: string) => void) {
    const handleLink = (link: string) => {
      noteLink(link);
      listener(link);
    };
    // Google's answer to a sign-in comes as a link too, and would take the place of one that waits for it.
    const removeLinks = links.addListener((link) => {
      if (isOwnLink(link)) handleLink(link);
    });
    const removeMessages = pushMessages.onOpened(({data}) => {
      if (data?.deeplink) handleLink(data.deeplink);
    });

    return () => {
      removeLinks();
      removeMessages();
    };
  },

  config: linkTree,
  getStateFromPath: Platform.OS === 'web' ? readAddress : readLink,
  getActionFromState: findLinkAction,

  // By its address a browser finds the step that several pages closed at once lead back to. Params aren't meant for it.
  getPathFromState: (state) => `/?${findFocusedRoute(state)?.name}`,
} satisfies LinkingOptions<Screens>;

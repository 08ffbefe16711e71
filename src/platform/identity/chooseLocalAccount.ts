import {buildConfiguration} from '../buildConfiguration';

const {IDENTITY_URL} = buildConfiguration;

/** Opens the local back end's stand-in for the provider's window; null when it is closed without a choice. */
export async function chooseLocalAccount(provider: string) {
  const query = new URLSearchParams({provider, origin: window.location.origin});
  const chooser = window.open(`${IDENTITY_URL}/identity/chooser?${query}`, 'chooser', 'width=400,height=600');
  if (!chooser) throw new Error('The browser blocked the window in which accounts are chosen');

  return new Promise<string | null>((resolve) => {
    const finish = (idToken: string | null) => {
      clearInterval(timer);
      window.removeEventListener('message', handleMessage);
      resolve(idToken);
    };
    const handleMessage = ({origin, data}: MessageEvent) => {
      if (origin === IDENTITY_URL && data?.type === 'account-chosen') finish(data.idToken);
    };
    // A closed window sends nothing.
    const timer = setInterval(() => chooser.closed && finish(null), 500);
    window.addEventListener('message', handleMessage);
  });
}

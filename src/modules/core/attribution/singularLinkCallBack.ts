import {isNavigationReadyRef} from '@/modules/core/navigation/navigationRef';
import {links} from '@/platform/links';

const RETRY_INTERVAL = 1000;

/** Opens a link that the attribution service found for this installation, as soon as there are screens for it. */
export async function singularLinkCallBack({deeplink}: {deeplink: string}) {
  const link = decode(deeplink);
  if (!link || !(await links.canOpen(link).catch(() => false))) return;

  const timer = setInterval(() => {
    if (!isNavigationReadyRef.current) return;
    clearInterval(timer);
    links.open(link).catch(() => {});
  }, RETRY_INTERVAL);
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return null;
  }
}

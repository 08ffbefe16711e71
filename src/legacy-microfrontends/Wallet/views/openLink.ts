import {links} from '@/platform/links';
import {reportError} from '../services/reportError';

const ALLOWED = ['https:', 'tel:', 'mailto:', 'tallimo:'];

/** A page, a call, a mail or a place in the app. Any other kind of address could reach into the phone. */
export async function openLink({link}: {link: string}) {
  try {
    if (!ALLOWED.includes(new URL(link).protocol)) throw new Error(`A view may not open ${link}`);
    await links.open(link);
  } catch (error) {
    reportError(error);
  }
}

import {getENV} from '@/modules/core/config/env';

/** Marks the offer of a card terminal: it opens the banner page, not a link. */
export const posLink = `https://${getENV().SHORT_LINK_HOST}/bannerapp`;

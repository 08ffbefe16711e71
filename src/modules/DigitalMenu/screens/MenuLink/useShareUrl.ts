import {shareContent} from '@/modules/core/design/shareContent';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';

/** Hands an address to another app. */
export const useShareUrl = (url: string) => ({
  async handleShare() {
    await shareContent({message: url});
    sendMenuEvent('digital_menu_shared_successful', {method: 'Link'});
  },
});

/*
 * Shows the wallet banner only with a connection and with data in the first block of its section;
 * further blocks are ignored, and a missing one becomes an empty object.
 */
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BannerWallet, type WalletBlock} from './BannerWallet';
import {useHomeService} from './useHomeService';

function useBannerWalletProps() {
  const [block] = useHomeService().walletSectionProps?.blocks ?? [];

  return {bannerWalletProps: (block ?? {}) as Partial<WalletBlock>};
}

export function BannerWalletLoad() {
  const {isConnected} = useInternetConnection();
  const {bannerWalletProps} = useBannerWalletProps();

  return isConnected && bannerWalletProps.data ? <BannerWallet game={bannerWalletProps} /> : null;
}

import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useHomeService} from '@/modules/HomeV2/hooks/useHomeService';
import {BannerWallet, type WalletBlock} from './BannerWallet';

export function useBannerWalletProps() {
  const [block] = useHomeService().walletSectionProps?.blocks ?? [];

  return {bannerWalletProps: (block ?? {}) as Partial<WalletBlock>};
}

export function BannerWalletLoad() {
  const {isConnected} = useInternetConnection();
  const {bannerWalletProps} = useBannerWalletProps();

  return isConnected && bannerWalletProps.data ? <BannerWallet game={bannerWalletProps} /> : null;
}

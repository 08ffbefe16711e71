export {SkeletonLoading, SkeletonRect} from './SkeletonLoading';
export {gap, repeat} from './tracks';
export {WalletDetailCard, WalletDetailCardSection} from './WalletDetailCard';

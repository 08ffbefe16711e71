export {Card} from './Card';
export {CardDetails} from './CardDetails';
export {CardOnboarding} from './CardOnboarding';
export {ProductCard as ProductCardV2} from './ProductCard';
export {ProductImageList} from './ProductImageList';
export {Repurchase} from './Repurchase';
export {TransactionReceipt} from './TransactionReceipt';

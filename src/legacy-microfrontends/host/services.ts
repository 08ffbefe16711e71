export {getTotalTransactionsByStore} from '@/modules/core/stores/getTotalTransactionsByStore';

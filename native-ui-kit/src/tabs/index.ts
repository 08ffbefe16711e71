export {LinearTabBar} from './LinearTabBar';

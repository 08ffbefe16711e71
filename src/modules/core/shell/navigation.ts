export {MainNavigator} from './MainNavigator';
export {ScreenOptions} from './tabs/mainTabs';
export {Welcome} from './Welcome';

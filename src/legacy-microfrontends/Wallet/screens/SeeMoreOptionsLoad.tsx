import {resPx} from 'native-ui-kit';
import {spacing} from '../components/foundations/tokens';
import {PageLoader} from '../loading/PageLoader';
import {StoreView} from '../views/StoreView';

const native = {columnPadding: spacing.m, iconButtonStyles: {width: resPx(100)}};

export const SeeMoreOptionsLoad = () => <StoreView view="walletSeeMoreOptions" props={native} Consuming={PageLoader} />;

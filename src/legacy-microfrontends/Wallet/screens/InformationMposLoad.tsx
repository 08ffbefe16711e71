import {SkeletonLoading, SkeletonRect} from 'native-ui-kit';
import {Content} from '../components/foundations/Content';
import {LoadError} from '../loading/LoadError';
import {ROUTES} from '../routes';
import {StoreView} from '../views/StoreView';

export const InformationMposLoad = () => (
  <StoreView
    view="walletInformationMpos"
    Consuming={InformationMposLoader}
    Error={({onRetry}) => <LoadError sourceScreen={ROUTES.INFORMATION_MPOS} onRetry={onRetry} />}
  />
);

const InformationMposLoader = () => (
  <Content lined padding="0 m" testID="wallet-information-mpos-loading">
    <SkeletonLoading rows={[180]} columns={['1fr']}>
      <SkeletonRect row={1} column={1} />
    </SkeletonLoading>
  </Content>
);

import {resPx} from 'native-ui-kit';
import {useState} from 'react';
import {useGlobalContext as useHostContext} from '@/modules/core/country/GlobalContext';
import {Button} from '../../components/buttons/Button';
import {Content} from '../../components/foundations/Content';
import {spacing} from '../../components/foundations/tokens';
import {EmptyStateView} from '../../components/states/EmptyStateView';
import {useGlobalContext} from '../../context/GlobalContext';
import {useReturnKey} from '../../hooks/useReturnKey';
import {emptyPOS, walletMoney} from '../../illustrations';
import {ROUTES} from '../../routes';
import {supportCTA} from '../../utils/support';
import {StoreView} from '../../views/StoreView';
import {HomeLoader} from './HomeLoader';
import {useStartWalkthrough} from './useStartWalkthrough';

const native = {
  quickAccessBtnStyle: {width: resPx(82)},
  emptyStateImgSource: emptyPOS,
  emptyStateImgStyle: {width: resPx(100), height: resPx(100)},
  emptyStateTopBtnStyles: [{marginTop: spacing.m}],
  emptyStateBottomBtnStyles: [{marginTop: spacing.xs}],
  creditApplicationDrawerImage: walletMoney,
};

export function HomeLoad() {
  const {posActivationDrawer} = useGlobalContext().sharedModals;
  const [isLoaded, setIsLoaded] = useState(false);
  const returnKey = useReturnKey();
  useStartWalkthrough(isLoaded);

  return (
    <StoreView
      view="walletHome"
      props={{...native, showPOSActivationDrawer: posActivationDrawer.opened}}
      refetchOn={[returnKey]}
      Consuming={HomeLoader}
      Error={HomeError}
      onLoadEnd={() => setIsLoaded(true)}
    />
  );
}

function HomeError({onRetry}: {onRetry: () => void}) {
  const {country} = useHostContext();

  return (
    <Content padding="0 m">
      <EmptyStateView
        hasCTA
        type="ERROR"
        sourceScreen={ROUTES.WALLET_HOME}
        justify="center"
        onPressCTA={() => supportCTA(country.support)}
      >
        <Button full size="sm" style={{marginTop: spacing.xs}} onPress={onRetry}>
          Intentar de nuevo
        </Button>
      </EmptyStateView>
    </Content>
  );
}

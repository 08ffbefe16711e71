import {CommonActions, useNavigation, type NavigationProp, type NavigationState} from '@react-navigation/native';
import {useSession} from '@/modules/core/session/SessionContext';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {EVENT_NAME, eventHandler} from '../events';
import {ROUTES, type WalletParamList} from '../routes';
import {setFirstTimes} from '../services/firstTimes';
import {useOpenAppHome} from './useOpenAppHome';

/** The way back leads out of the wallet, not through its introduction. With the rest of the state, in a browser too. */
const openWalletHome = (state: NavigationState<WalletParamList>) =>
  CommonActions.reset({...state, index: 0, routes: [{name: ROUTES.WALLET_HOME}]});

/** Ends the introduction, which isn't shown again, and opens the wallet. */
export function useVPCompleted() {
  const {user} = useSession();
  const navigation = useNavigation<NavigationProp<WalletParamList>>();
  const openAppHome = useOpenAppHome();
  const {onePress, isBusy} = useOnePress();

  const complete = async () => {
    const isSaved = await setFirstTimes({props: {valuePropWallet: true}, user_id: user?.id ?? ''});
    if (isSaved) navigation.dispatch(openWalletHome);
    else openAppHome();
    eventHandler(['amplitude', 'braze'], EVENT_NAME.WALLET_ONBOARDING_FINISHED);
  };

  return {complete: () => onePress(complete), isBusy};
}

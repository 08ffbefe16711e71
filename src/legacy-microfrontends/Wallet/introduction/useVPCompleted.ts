import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {useOnePress} from '@/modules/core/query/useOnePress';
import {useSession} from '@/modules/core/session/SessionContext';
import {EVENT_NAME, eventHandler} from '../events';
import {ROUTES, type WalletParamList} from '../routes';
import {setFirstTimes} from '../services/firstTimes';
import {useOpenAppHome} from './useOpenAppHome';

/** Ends the introduction, which isn't shown again, and opens the wallet. */
export function useVPCompleted() {
  const {user} = useSession();
  const navigation = useNavigation<NavigationProp<WalletParamList>>();
  const openAppHome = useOpenAppHome();
  const {onePress, isBusy} = useOnePress();

  const complete = async () => {
    const isSaved = await setFirstTimes({props: {valuePropWallet: true}, user_id: user?.id ?? ''});
    // The way back from the wallet's home leads out of it, not through the introduction.
    if (isSaved) navigation.reset({index: 0, routes: [{name: ROUTES.WALLET_HOME}]});
    else openAppHome();
    eventHandler(['amplitude', 'braze'], EVENT_NAME.WALLET_ONBOARDING_FINISHED);
  };

  return {complete: () => onePress(complete), isBusy};
}

/*
 * Assembles the Home tab: the page, the first tasks and the survey modal, which is loaded
 * separately. They sit under one `SDUIHomeContextProvider`, so the page and the campaign listener
 * work on the same layout response.
 */
import {useEffect} from 'react';
import {DeviceEventEmitter} from 'react-native';
import {ATTRIBUTION_EVENTS} from '@/modules/core/attribution/types';
import {SDUIHomeContextProvider, useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';
import {InitTaskFlow} from '@/modules/Onboarding/screens/TaskFlow/InitTaskFlow';
import {Home} from './Home';
import {loadLater} from './loadLater';
import {useModalAutoCleanup} from './useModalAutoCleanup';

const ModalNps = loadLater(() => import('@/modules/HomeV2/modals/Nps/ModalNps'), 'ModalNps');

/** The Home tab. */
export function HomeLoad() {
  useModalAutoCleanup();

  return (
    <SDUIHomeContextProvider>
      <CampaignListener />
      <Home />
      <InitTaskFlow />
      <ModalNps />
    </SDUIHomeContextProvider>
  );
}

/** The campaign that brought the user may have a layout of its own. */
function CampaignListener() {
  // Needs a component below the provider, since `HomeLoad` renders the provider itself and can't
  // read its context.
  const {refetch} = useSDUIHome().SDUIHomeResponse;

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(ATTRIBUTION_EVENTS.PROCESSING_COMPLETE, () => void refetch());
    // Without the removal, each new `refetch` would leave one more listener behind and an event
    // would fetch several times.
    return () => subscription.remove();
  }, [refetch]);

  return null;
}

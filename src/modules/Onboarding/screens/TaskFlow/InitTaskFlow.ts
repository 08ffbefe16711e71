import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {ModalType, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';

/** Opens the drawer with the first tasks above the Home tab, once for every new owner. */
export function InitTaskFlow() {
  const {navigate} = useNavigation();
  const isFocused = useIsFocused();
  const {user} = useSession();
  const {isFeatureOnboardingCompleted, shouldShowFeatureOnboardingDrawer, setShouldShowFeatureOnboardingDrawer} =
    useFeatureOnboarding();
  const registerModal = useModalPriorityStore((state) => state.registerModal);
  // The turn lasts until the user is back, and a change of stores mounts the Home tab anew.
  const isDue = useModalPriorityStore((state) => state.activeModal === ModalType.TASK_FLOW && !state.activeModalShown);

  const register = useEffectEvent(async () => {
    if (await shouldShowFeatureOnboardingDrawer()) registerModal(ModalType.TASK_FLOW);
  });
  useEffect(() => void register(), [isFeatureOnboardingCompleted, user.id]);

  const open = useEffectEvent(() => {
    void setShouldShowFeatureOnboardingDrawer();
    navigate('TaskFlowModal');
  });
  useEffect(() => {
    if (isDue && isFocused) open();
  }, [isDue, isFocused]);

  return null;
}

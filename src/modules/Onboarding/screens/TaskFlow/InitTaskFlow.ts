import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {ModalType, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {taskFlowMark} from './taskFlowMark';

/** Opens the drawer with the first tasks above the Home tab, once for every new owner. */
export function InitTaskFlow() {
  const {navigate} = useNavigation();
  const isFocused = useIsFocused();
  const {user} = useSession();
  const {isFeatureOnboardingCompleted} = useFeatureOnboarding();
  const registerModal = useModalPriorityStore((state) => state.registerModal);
  // The turn lasts until the user is back, and a change of stores mounts the Home tab anew.
  const isDue = useModalPriorityStore((state) => state.activeModal === ModalType.TASK_FLOW && !state.activeModalShown);

  useEffect(() => {
    if (isFeatureOnboardingCompleted) return;
    taskFlowMark.isSet(user.id).then(
      (isSet) => !isSet && registerModal(ModalType.TASK_FLOW),
      () => {},
    );
  }, [isFeatureOnboardingCompleted, user.id, registerModal]);

  useEffect(() => {
    if (!isDue || !isFocused) return;
    taskFlowMark.set(user.id).catch(() => {});
    navigate('TaskFlowModal');
  }, [isDue, isFocused, user.id, navigate]);

  return null;
}

import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useModalPriorityStore, type ModalType} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';

/** Asks for a modal's turn once it is due, and says whether it may show now. */
export function useModalTurn(modal: ModalType, isDue = false) {
  const {activeModal, registerModal, clearActiveModal} = useModalPriorityStore();
  const isFocused = useIsFocused();
  // The hint on the tab bar shows on every tab.
  const isHintOpen = useFeatureOnboardingStore((state) => state.auxiliaryTooltips.create_product);

  useEffect(() => {
    if (isDue) registerModal(modal);
  }, [isDue, modal, registerModal]);

  return {isMyTurn: activeModal === modal && isFocused && !isHintOpen, endTurn: clearActiveModal};
}

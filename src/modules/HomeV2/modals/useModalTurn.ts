import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useModalPriorityStore, type ModalType} from '@/modules/HomeV2/hooks/useModalPriorityStore';

/** Asks for a modal's turn once it is due, and says whether it may show now. */
export function useModalTurn(modal: ModalType, isDue = false) {
  const {activeModal, registerModal, clearActiveModal} = useModalPriorityStore();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isDue) registerModal(modal);
  }, [isDue, modal, registerModal]);

  return {isMyTurn: activeModal === modal && isFocused, endTurn: clearActiveModal};
}

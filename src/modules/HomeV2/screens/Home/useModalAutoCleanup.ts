import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {ModalType, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';

const BACK_HOME_TIME = 1000;

/** Ends the turn of the first tasks, which have a screen of their own, once the user is back on the Home tab. */
export function useModalAutoCleanup() {
  const clearActiveModal = useModalPriorityStore((state) => state.clearActiveModal);
  const isOver = useModalPriorityStore((state) => state.activeModal === ModalType.TASK_FLOW && state.activeModalShown);

  useFocusEffect(
    useCallback(() => {
      if (!isOver) return;
      const timer = setTimeout(clearActiveModal, BACK_HOME_TIME);
      return () => clearTimeout(timer);
    }, [isOver, clearActiveModal]),
  );
}

import {create} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';

/** What may open by itself above the Home tab. */
export const ModalType = {TASK_FLOW: 'task_flow', LOCATION: 'location', NPS: 'nps'} as const;
export type ModalType = (typeof ModalType)[keyof typeof ModalType];

/** How long one waits for another that would go first. */
export const HIGHER_PRIORITY_WAIT_TIME = 3500;
/** The pause between two of them. */
const PROCESSING_DELAY = 100;

interface ModalPriorityStore {
  /** The one that may show now. */
  activeModal: ModalType | null;
  /** Whether it has said that it is on the screen. */
  activeModalShown: boolean;
  /** Those that wait for their turn. */
  registeredModals: ModalType[];
  /** The smallest number goes first. */
  modalPriority: Record<ModalType, number>;
  /** Asks for a turn. */
  registerModal(modal: ModalType): void;
  setActiveModalShown(): void;
  /** The active one has closed. */
  clearActiveModal(): void;
}

/** Lets the modals of the Home tab open one after the other. */
export const useModalPriorityStore = create<ModalPriorityStore>()((set, get) => {
  function activateNext() {
    const {activeModal, registeredModals, modalPriority} = get();
    if (activeModal) return;
    const [next = null, ...others] = [...registeredModals].sort((a, b) => modalPriority[a] - modalPriority[b]);
    set({activeModal: next, registeredModals: others});
  }

  return {
    activeModal: null,
    activeModalShown: false,
    registeredModals: [],
    modalPriority: {[ModalType.TASK_FLOW]: 2, [ModalType.LOCATION]: 3, [ModalType.NPS]: 4},
    registerModal(modal) {
      const {activeModal, registeredModals, modalPriority} = get();
      if (modal === activeModal || registeredModals.includes(modal)) return;
      const waiting = [...registeredModals, modal];
      set({registeredModals: waiting});
      const mayBeOutranked = Object.values(ModalType).some(
        (other) => modalPriority[other] < modalPriority[modal] && !waiting.includes(other),
      );
      if (mayBeOutranked) setTimeout(activateNext, HIGHER_PRIORITY_WAIT_TIME);
      else activateNext();
    },
    setActiveModalShown: () => set({activeModalShown: true}),
    clearActiveModal() {
      set({activeModal: null, activeModalShown: false});
      if (get().registeredModals.length > 0) setTimeout(activateNext, PROCESSING_DELAY);
    },
  };
});

// Whoever signs in next must not be asked what their predecessor was.
onSessionEnd(() => useModalPriorityStore.setState(useModalPriorityStore.getInitialState()));

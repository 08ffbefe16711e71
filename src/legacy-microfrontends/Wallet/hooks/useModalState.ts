import {useState} from 'react';
import {Platform} from 'react-native';
import {wait} from '../utils/wait';

/** The drawer or modal that was opened last, anywhere in the wallet. */
class ActiveModal {
  static withNoop = () => new ActiveModal(() => {});

  constructor(private hide: () => void) {}

  async close() {
    this.hide();
    await wait(10);
  }
}

let activeModal = ActiveModal.withNoop();

export interface ModalState<Value = undefined> {
  opened: boolean;
  /** What it was last opened with. It stays while the modal closes, which goes on drawing it. */
  value: Value | null;
  open(value?: Value): Promise<void>;
  close(): void;
}

export function useModalState<Value = undefined>(initialValue: Value | null = null): ModalState<Value> {
  const [{opened, value}, setState] = useState({opened: false, value: initialValue});
  const close = () => setState((state) => ({...state, opened: false}));

  const open = async (newValue: Value | null = null) => {
    // iOS shows one modal at a time and drops the second.
    if (Platform.OS === 'ios') {
      const previous = activeModal;
      const own = new ActiveModal(close);
      activeModal = own;
      await previous.close();
      if (activeModal !== own) return;
    }
    setState({opened: true, value: newValue});
  };

  return {opened, value, open, close};
}

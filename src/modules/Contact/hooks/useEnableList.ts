import {createStore, useStore} from 'zustand';

const PAUSE = 2000;

const listStore = createStore(() => ({enableList: true}));
const setEnableList = (enableList: boolean) => listStore.setState({enableList});

let timer: ReturnType<typeof setTimeout> | undefined;

/** Gives the list the time to show who was added. */
function enableListLater() {
  clearTimeout(timer);
  timer = setTimeout(() => setEnableList(true), PAUSE);
}

/** Whether contacts can be picked from a list to be added; it rests from one press until that contact is there. */
export function useEnableList() {
  const enableList = useStore(listStore, (state) => state.enableList);
  return {enableList, setEnableList, enableListLater};
}

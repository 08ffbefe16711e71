/*
 * Checks the order and the waiting times of the modal queue on a fake clock, with the store alone
 * and no component.
 */
import {ModalType, useModalPriorityStore} from './useModalPriorityStore';

const {TASK_FLOW, LOCATION, NPS} = ModalType;
/**
 * A reset puts the same functions back, so they can be taken once for all tests.
 */
const {registerModal, clearActiveModal} = useModalPriorityStore.getState();
const active = () => useModalPriorityStore.getState().activeModal;

beforeEach(() => {
  jest.useFakeTimers();
  useModalPriorityStore.setState(useModalPriorityStore.getInitialState());
});
afterEach(() => jest.useRealTimers());

it('opens the first tasks at once, and the others after them in their order', () => {
  registerModal(NPS);
  registerModal(LOCATION);
  expect(active()).toBeNull();
  registerModal(TASK_FLOW);

  // The timers that NPS and LOCATION started run out during the first 3500 ms, but change nothing
  // while TASK_FLOW is active.
  for (const modal of [TASK_FLOW, LOCATION, NPS]) {
    expect(active()).toBe(modal);
    jest.advanceTimersByTime(3500);
    expect(active()).toBe(modal);
    clearActiveModal();
    expect(active()).toBeNull();
    jest.advanceTimersByTime(100);
  }
  expect(active()).toBeNull();
});

it('lets nothing wait longer than 3.5 seconds for what would go first', () => {
  registerModal(NPS);
  jest.advanceTimersByTime(3000);
  // Asking again starts no new wait: 3000 + 499 + 1 = 3500 ms after the first call, LOCATION (3)
  // goes before NPS (4).
  registerModal(NPS);
  registerModal(LOCATION);
  jest.advanceTimersByTime(499);
  expect(active()).toBeNull();
  jest.advanceTimersByTime(1);
  expect(active()).toBe(LOCATION);
});

it('gives a modal that is open no second turn', () => {
  registerModal(TASK_FLOW);
  registerModal(TASK_FLOW);
  clearActiveModal();
  jest.runAllTimers();
  expect(active()).toBeNull();
});

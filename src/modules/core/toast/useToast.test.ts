/*
 * Checks the toast store, the useToast hook and its adapter under fake timers: when a toast
 * closes, when onClose is called, what becomes of a delayed toast and where the system's notice is
 * used. The toasts are shown through a mounted hook, and the outcome is read from the store that
 * the hooks share.
 */
import {act, renderHook} from '@testing-library/react-native';
import {device} from '@/platform/device';
import {notices} from '@/platform/notices';
import {useToast, useToastStore} from './useToast';
import {useToastAdapter} from './useToastAdapter';

type ShownToast = Parameters<ReturnType<typeof useToast>['showToast']>[0];

beforeEach(() => {
  jest.useFakeTimers();
  // The store and its timer live as long as the module, so a toast left open by one test would
  // still be there in the next.
  useToastStore.getState().hideToast();
});
afterEach(() => {
  // This also puts back the platformName that the last test replaces.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Somewhere in the app that shows toasts. */
function openScreen() {
  const {result, unmount} = renderHook(() => useToast());
  return {show: (toast: ShownToast) => act(() => result.current.showToast(toast)), close: unmount};
}

const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));
const getToast = () => useToastStore.getState().toast;

it('takes nothing over from the toast before', () => {
  const {show} = openScreen();
  const onClose = jest.fn();
  // Its 1000 ms timer must be cancelled by the next toast, which would otherwise close long before
  // its own 5000 ms.
  show({title: 'No se guardó', description: 'Intenta de nuevo', type: 'danger', duration: 1000, onClose});
  show({title: 'Guardado'});

  expect(getToast()).toEqual({isOpen: true, duration: 5000, title: 'Guardado', description: '', type: 'info'});
  wait(4999);
  expect(getToast().isOpen).toBe(true);
  wait(1);
  expect(getToast()).toMatchObject({isOpen: false, title: ''});
  expect(onClose).not.toHaveBeenCalled();
});

it('tells only of a close at the end of the time', () => {
  const {show} = openScreen();
  const onClose = jest.fn();
  show({title: 'Una', onClose});
  // Closing by hand clears the timer, and it is the timer that calls onClose.
  act(() => getToast().isOpen && useToastStore.getState().hideToast());
  wait(5000);
  expect(onClose).not.toHaveBeenCalled();

  show({title: 'Otra', onClose});
  // A second mounted hook must not add a timer of its own, or onClose would be called twice.
  openScreen();
  wait(5000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('leaves the time to read a long text', () => {
  // The title has 75 letters and the description 54, so 129 × 70 gives 9030 ms: still open at
  // 8000, closed at 10000.
  openScreen().show({title: 'Un texto largo '.repeat(5), description: 'con una frase más '.repeat(3)});
  wait(8000);
  expect(getToast().isOpen).toBe(true);
  wait(2000);
  expect(getToast().isOpen).toBe(false);
});

it('stays without a duration, also when its screen is gone', () => {
  const {show, close} = openScreen();
  // A duration of 0 starts no timer, and the unmount cancels only a toast that is still waiting
  // for its delay.
  show({title: 'Sin conexión', duration: 0});
  close();
  wait(60_000);
  expect(getToast().isOpen).toBe(true);
});

// Closing the screen at 300 ms cancels the waiting toast. At 900 ms the toast has been in the
// store for 100 ms and no longer depends on the screen, so it is still open at 1700.
it.each([
  {closedAfter: 300, isShown: false},
  {closedAfter: 900, isShown: true},
])(
  'shows a toast due after 800 ms: $isShown, when its screen closes after $closedAfter ms',
  ({closedAfter, isShown}) => {
    const {show, close} = openScreen();
    show({title: 'Listo', delay: 800});
    expect(getToast().isOpen).toBe(false);
    wait(closedAfter);
    close();
    wait(800);
    expect(getToast().isOpen).toBe(isShown);
  },
);

it.each([
  {platformName: 'android' as const, isNative: true},
  {platformName: 'ios' as const, isNative: false},
])("uses the system's notice on $platformName: $isNative", ({platformName, isNative}) => {
  jest.replaceProperty(device, 'platformName', platformName);
  const showNotice = jest.spyOn(notices, 'show').mockReturnValue();
  const {result} = renderHook(() => useToastAdapter());
  act(() =>
    result.current.showToast({
      message: 'Copiado',
      nativeAndroidToastOptions: {duration: 'LONG'},
      customToastType: 'done',
    }),
  );

  // On Android the app's own toast must stay closed; on iOS the notice options are ignored and
  // done arrives as info.
  expect(showNotice.mock.calls).toEqual(isNative ? [['Copiado', {length: 'LONG'}]] : []);
  expect(getToast()).toMatchObject(isNative ? {isOpen: false} : {title: 'Copiado', type: 'info', duration: 3000});
});

import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';

export const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

/** Presses a button as soon as it can be pressed: a form is judged a moment after it has changed. */
export async function pressEnabled(name: string | RegExp) {
  const findButton = () => screen.getAllByRole('button', {name}).at(-1)!;
  await waitFor(() => expect(findButton()).toBeEnabled());
  await act(async () => void fireEvent.press(findButton()));
}

/** The screen in front, with its params. */
export const currentRoute = () => navigationRef.getCurrentRoute();

export const expectRoute = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));

export const expectToast = (title: string) => waitFor(() => expect(useToastStore.getState().toast.title).toBe(title));

import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';

export const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

/** The screen in front, with its params. */
export const currentRoute = () => navigationRef.getCurrentRoute();

export const expectRoute = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));

export const expectToast = (title: string) => waitFor(() => expect(useToastStore.getState().toast.title).toBe(title));

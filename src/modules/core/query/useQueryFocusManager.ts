import {focusManager} from '@tanstack/react-query';
import {useEffect} from 'react';
import {appState} from '@/platform/appState';

export function useQueryFocusManager() {
  useEffect(() => appState.addListener((activity) => focusManager.setFocused(activity === 'active')), []);
}

import {useEffect, useState} from 'react';
import {appState} from '@/platform/appState';
import {links} from '@/platform/links';
import {permissions} from '@/platform/permissions';
import type {PermissionAnswer} from '@/platform/permissions/types';
import {printer} from '@/platform/printer';

/** Asks for Bluetooth once each time the screen opens, and follows what the user changes in the phone's settings. */
export function usePrinterBluetooth() {
  const [answer, setAnswer] = useState<PermissionAnswer>();

  useEffect(() => {
    let hasAsked = false;

    const checkPermissions = async () => {
      const current = await permissions.check('bluetooth');
      const isOpen = current === 'denied' || current === 'limited';
      if (!isOpen || hasAsked) return setAnswer(current);
      hasAsked = true;
      setAnswer(await permissions.request('bluetooth'));
    };
    const check = () => void checkPermissions().catch(() => {});

    check();
    return appState.addListener((activity) => activity === 'active' && check());
  }, []);

  return {
    // Where there is no such permission, none is needed.
    hasBluPermission: answer === 'granted' || answer === 'unavailable',
    cantHasBlue: answer === 'blocked',
    checkBluetooth: async () => (await printer.getBluetoothState()) === 'PoweredOn',
    requestBlueOn: printer.requestBluetoothOn,
    openSettings: links.openSettings,
  };
}

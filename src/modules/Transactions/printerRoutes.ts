/*
 * Declares the printer's screen and its modal as two separate route lists, both with placeholder
 * components and names checked against one parameter list.
 */
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

/**
 * `undefined` means that a route takes no parameters.
 */
export type PrinterParamList = {
  Printer: undefined;
  PrinterConfigModal: undefined;
};

export const printerRoutes: RouteRecord<keyof PrinterParamList>[] = [
  {
    name: 'Printer',
    component: placeholderScreen('Printer'),
    options: {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title: 'print.headerTitle'}},
  },
];

export const printerModalsRoutes: RouteRecord<keyof PrinterParamList>[] = [
  {name: 'PrinterConfigModal', component: placeholderScreen('PrinterConfigModal')},
];

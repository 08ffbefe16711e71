import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export const virtualAssistantRoutes: RouteRecord<'VirtualAssistant'>[] = [
  {name: 'VirtualAssistant', component: placeholderScreen('VirtualAssistant')},
];

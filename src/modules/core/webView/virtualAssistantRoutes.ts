import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export const virtualAssistantRoutes: RouteRecord<'VirtualAssistant'>[] = [
  {
    name: 'VirtualAssistant',
    component: lazyScreen(() => import('./VirtualAssistant'), 'VirtualAssistant'),
    options: {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title: 'virtualAssistant.title'}},
  },
];

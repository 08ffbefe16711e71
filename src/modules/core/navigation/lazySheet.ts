import type {ComponentType} from 'react';
import {lazyScreen} from './lazyScreen';

/** The route of a sheet or question that slides up over the page; nothing covers the page until it has loaded. */
export const lazySheet = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => ({component: lazyScreen(load, name, null), isSheet: true});

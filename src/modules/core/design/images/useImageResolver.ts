import type {ImageSourcePropType} from 'react-native';
import {imageMap, type ImageKey} from './imageMap';

const own = (table: object, name = ''): unknown => (Object.hasOwn(table, name) ? table[name as never] : undefined);

function find(text: string) {
  const [kind, group, name] = text.split('.');
  if (kind === 'core') return own(imageMap.core, group);
  if (kind === 'modules') return own(own(imageMap.modules, group) ?? {}, name);
}

const resolver = {
  exists: (text: string): text is ImageKey => find(text) !== undefined,
  get: (key: ImageKey) => find(key) as ImageSourcePropType,
  ...imageMap,
};

/** For components that take the picture itself: `get('core.fallbackPurple')`. */
export const useImageResolver = () => resolver;

import {Platform} from 'react-native';
import {createClientRenderer} from './createClientRenderer';
import {nativeComponents} from './nativeComponents';
import {nativeStyleRules} from './nativeStyleRules';
import type {RendererConfiguration} from './RendererConfiguration';

type Additions<Shared> = Omit<RendererConfiguration<Shared>, 'platform' | 'styleRules'> &
  Partial<Pick<RendererConfiguration<Shared>, 'styleRules'>>;

/** Lays the given names over those of the platform. */
export function createNativeRenderer<Shared>({components, styleRules, ...configuration}: Additions<Shared>) {
  return createClientRenderer<Shared>({
    ...configuration,
    platform: {os: Platform.OS as 'android' | 'ios' | 'web', target: 'native'},
    components: {...nativeComponents, ...components},
    styleRules: {...nativeStyleRules, ...styleRules},
  });
}

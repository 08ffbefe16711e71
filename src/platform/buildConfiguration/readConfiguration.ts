import Constants from 'expo-constants';
import type {BuildConfiguration, SettingName} from './types';

const isAddress = (name: string) => name.includes('URL') || ['API_ORCHESTRATOR', 'CREDIT_LANDING_FORM'].includes(name);

/** Addresses that begin with "/" are paths of the local back end, which runs at `localOrigin` unless a setting names it. */
export function resolveAddresses(settings: Record<string, string>, localOrigin: string): BuildConfiguration {
  const origin = (settings.LOCAL_BACKEND_URL || localOrigin).replace(/\/+$/, '');
  const resolved = Object.entries(settings).map(([name, value]) => {
    if (!isAddress(name) || !value.startsWith('/')) return [name, value];
    return [name, value === '/' ? origin : origin + value];
  });

  return new Proxy(Object.fromEntries(resolved) as BuildConfiguration, {
    get: (values, name: SettingName) => (Object.hasOwn(values, name) ? values[name] : ''),
  });
}

export const readConfiguration = (localOrigin: string) =>
  resolveAddresses(Constants.expoConfig?.extra?.buildConfiguration ?? {}, localOrigin);

import {isRecord} from '@/modules/core/utils/isRecord';
import {TRANSLATIONS} from './translations';

/** Objects merge key by key, lists position by position; a text or a list gives way to the override. */
function merge(builtIn: unknown, override: unknown): unknown {
  if (Array.isArray(builtIn) && Array.isArray(override)) {
    return [...override.map((item, index) => merge(builtIn[index], item)), ...builtIn.slice(override.length)];
  }
  if (isRecord(builtIn)) {
    // Screens read on into a group of texts, so nothing else may stand in its place.
    if (!isRecord(override)) return builtIn;
    const merged = Object.entries(override).map(([key, value]) => [key, merge(builtIn[key], value)]);
    return {...builtIn, ...Object.fromEntries(merged)};
  }
  return override;
}

/** The text tree with the remote value laid over it. A value that can't be read changes nothing. */
export function overrideTranslations(remoteValue: string, translations = TRANSLATIONS) {
  try {
    const override: unknown = JSON.parse(remoteValue);
    return isRecord(override) ? (merge(translations, override) as typeof translations) : translations;
  } catch {
    return translations;
  }
}

import {esCO, type TextTree} from './esCO';
import {ptBR} from './ptBR';

export type Locale = 'es-CO' | 'pt-BR';

/** Texts that the language context gives to screens as properties. Remote configuration can replace any of them. */
export const TRANSLATIONS: Record<Locale, TextTree> = {'es-CO': esCO, 'pt-BR': ptBR};

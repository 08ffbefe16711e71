import {capitalize} from '@/modules/core/utils/capitalize';

/** Writes a name in plain letters, each of its words with a capital: "JOSÉ MARÍA" becomes "Jose Maria". */
export function pascalCase(text?: string | null) {
  const plain = (text ?? '').toLowerCase().normalize('NFD').replace(/[\p{M}'’]/gu, '');
  return (plain.match(/\p{L}+|\p{N}+/gu) ?? []).map(capitalize).join(' ');
}

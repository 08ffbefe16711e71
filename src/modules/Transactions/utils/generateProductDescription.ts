import {LONGEST_TEXT} from '@/modules/core/forms/textLengths';

interface Lines {
  products: {name?: string | null; amount?: number}[];
  variants?: {name?: string | null; productName?: unknown; quantity?: number}[];
}

/** What was sold or bought, such as "2 Arroz, 1 Camisa (Roja)". */
export function generateProductDescription({products, variants = []}: Lines) {
  const lines = [
    ...products.map(({name, amount}) => ({name, count: amount})),
    ...variants.map(({productName, name, quantity}) => ({name: `${productName} (${name})`, count: quantity})),
  ];
  return lines
    .filter(({name}) => name)
    .map(({name, count}) => `${count ?? 1} ${name}`)
    .join(', ')
    .slice(0, LONGEST_TEXT);
}

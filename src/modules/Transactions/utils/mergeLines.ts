import type {CountedLine} from '@/modules/Cart/addUpLines';

interface Line extends CountedLine {
  productId: string;
}

const getId = ({variantId, productId}: Line) => variantId ?? productId;

const describe = (lines: Line[]) =>
  JSON.stringify(lines.map(({amount, quantity, price, cost}) => [quantity ?? amount, price, cost]));

interface Versions<Chosen> {
  /** Before anybody changed them. */
  seen: Chosen[];
  here: Chosen[];
  there: Chosen[];
}

/** Joins what two phones have changed of some lines. Gives nothing when both have changed the same one. */
export function mergeLines<Chosen extends Line>({seen, here, there}: Versions<Chosen>) {
  const merged: Chosen[] = [];
  for (const id of new Set([...there, ...here].map(getId))) {
    const find = (lines: Chosen[]) => lines.filter((line) => getId(line) === id);
    const [before, own, other] = [seen, here, there].map((lines) => describe(find(lines)));
    if (own === before) merged.push(...find(there));
    else if (other === before || other === own) merged.push(...find(here));
    else return undefined;
  }
  return merged;
}

import {holdsText} from '@/modules/core/utils/holdsText';

/** Those whose name holds the text; all of them without one. */
export const findByName = <Item extends {name: string}>(items: Item[], text: string) =>
  items.filter(({name}) => holdsText(name, text));

/** Those whose name holds the text; all of them without one. */
export function findByName<Item extends {name: string}>(items: Item[], text: string) {
  const wanted = text.toLowerCase();
  return wanted ? items.filter(({name}) => name.toLowerCase().includes(wanted)) : items;
}

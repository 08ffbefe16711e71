interface List {
  [index: number]: unknown;
  length: number;
}
type Test = (item: unknown, index: number, list: List) => unknown;

function provide(owner: object, functions: Record<string, (...args: never[]) => unknown>) {
  for (const [name, value] of Object.entries(functions)) {
    if (!(name in owner)) Object.defineProperty(owner, name, {value, configurable: true, writable: true});
  }
}

function at(this: List, index: number) {
  return this[index < 0 ? this.length + index : index];
}

function findLastIndex(this: List, test: Test) {
  let index = this.length - 1;
  while (index >= 0 && !test(this[index], index, this)) index--;
  return index;
}

function findLast(this: List, test: Test) {
  return this[findLastIndex.call(this, test)];
}

// Safari has them since iOS 15.4.
provide(Object, {hasOwn: (owner: object, key: PropertyKey) => Object.prototype.hasOwnProperty.call(owner, key)});
provide(String.prototype, {at});
provide(Array.prototype, {at, findLast, findLastIndex});

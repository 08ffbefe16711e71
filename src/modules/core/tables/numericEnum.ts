type Numbers = Record<string, number>;

/** The numbers of a table made by `numericEnum`. */
export type NumberOf<Table> = Extract<Table[keyof Table], number>;

/** A table that gives the number of each name and the name of each number. */
export function numericEnum<const Members extends Numbers>(members: Members) {
  const names = Object.fromEntries(Object.entries(members).map(([name, value]) => [value, name]));
  return {...names, ...members} as Members & {
    readonly [Name in keyof Members as Members[Name]]: Name;
  };
}

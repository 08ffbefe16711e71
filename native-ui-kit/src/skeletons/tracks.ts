type Size = number | '1fr';

/** A track that keeps room free and isn't counted when a block names its row or column. */
export interface Spacer<S extends Size = Size> {
  spacer: S;
}

export type RowTrack = number | Spacer<number>;
export type ColumnTrack = number | 'auto' | '1fr' | Spacer;

export const isSpacer = (track: ColumnTrack): track is Spacer => typeof track === 'object';

export const gap = <S extends Size>(size: S): Spacer<S> => ({spacer: size});

/** Equal tracks with a spacer between each two, such as three rows 56 high and 4 apart. */
export const repeat = <Track extends number | 'auto' | '1fr', S extends Size>(track: Track, count: number, size: S) =>
  Array.from({length: count}, (_, index) => (index === 0 ? [track] : [gap(size), track])).flat();

/** Where a block stands that covers `span` rows, counted from 1. */
export function placeRows(rows: RowTrack[], row: number, span: number) {
  const sizes = rows.map((track) => (typeof track === 'object' ? track.spacer : track));
  const content = rows.flatMap((track, index) => (typeof track === 'object' ? [] : [index]));
  const [first = 0, ...others] = content.slice(row - 1, row - 1 + span);
  const last = others.at(-1) ?? first;

  const sum = (from: number, to: number) => sizes.slice(from, to).reduce((total, size) => total + size, 0);
  return {top: sum(0, first), height: sum(first, last + 1)};
}

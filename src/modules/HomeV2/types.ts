/** One node of the layout that the home service sends. */
export interface HomeSection<Data = Record<string, any>> {
  id: string;
  /** Says which component draws it. */
  uiType: string;
  /** Whether it can be used without a connection. */
  offlineSupport: boolean;
  data: Data;
  blocks: HomeSection[] | null;
}

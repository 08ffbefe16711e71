import {useSplitIO} from './useSplitIO';

export interface FlagQuestion {
  treatmentName: string;
  /** The user's own id unless given; the id of a store for what is switched by store. */
  userId?: string;
}

/** `useSplitIO` as the embedded modules ask it. */
export const useSplitIO2 = ({treatmentName, userId}: FlagQuestion) => useSplitIO(treatmentName, userId);

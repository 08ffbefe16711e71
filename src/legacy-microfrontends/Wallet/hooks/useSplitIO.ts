import {ShareContext} from '../../ShareContext';

interface FlagQuestion {
  treatmentName: string;
  /** The id of a store, for what is switched by store; the user's own unless given. */
  trafficTypeId?: string;
}

/** Whether a flag is on; a variant by name isn't. */
export const useSplitIO = ({treatmentName, trafficTypeId}: FlagQuestion) =>
  ShareContext.useShareEvent('GET_SPLIT_IO', {treatmentName, userId: trafficTypeId}).clientStateOn === true;

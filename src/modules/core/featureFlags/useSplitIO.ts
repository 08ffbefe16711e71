import {useSplitIO2} from './useSplitIO2';

export const useSplitIO = (treatmentName: string) => useSplitIO2({treatmentName});

import {remoteConfig} from '@/platform/remoteConfig';
import {readAmount} from '../utils/readAmount';
import type {useSharedServices} from './useSharedServices';

const USUAL_FEE = 5000;

/** What follows from the data and the configuration as they are when it is read. */
export const readSharedLocals = ({pos, moneyFlow}: ReturnType<typeof useSharedServices>) => ({
  get disbursementFee() {
    return readAmount(remoteConfig.getText('disbursement_on_demand_fee')) ?? USUAL_FEE;
  },
  get hasPOSDevice() {
    return Boolean(pos.data?.devices?.[0]);
  },
  get hasActivePOSDevice() {
    return pos.data?.devices?.[0]?.isActive !== false;
  },
  get hasActiveMoneyFlowService() {
    return Array.isArray(moneyFlow.data) && moneyFlow.data.length > 0;
  },
});

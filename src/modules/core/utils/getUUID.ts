import {random} from '@/platform/random';

/** A new random id on each call, as for a payment made on the device. */
export const getUUID = () => random.uuid();

import {randomUUID} from 'expo-crypto';
import type {Random} from './types';

export const random: Random = {uuid: randomUUID};

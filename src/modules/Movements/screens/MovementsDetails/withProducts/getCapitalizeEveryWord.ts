/*
 * Splits at single spaces and joins the same way, so spacing is kept.
 */
import {capitalize} from '@/modules/core/utils/capitalize';

export const getCapitalizeEveryWord = (text = '') => text.split(' ').map(capitalize).join(' ');

/*
 * Sets up analytics without an advertising id, leaving the installation's.
 */
import {createProductAnalytics} from './createProductAnalytics';

export const productAnalytics = createProductAnalytics(() => null);

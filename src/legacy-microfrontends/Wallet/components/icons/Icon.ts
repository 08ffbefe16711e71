import * as Interface from './Interface';

/** Views of the back end name an icon by its place, such as `Icon.Interface.Bank`. */
export const Icon = {Interface};

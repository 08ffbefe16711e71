import {es} from './es';
import {pt} from './pt';

export const resources = {es: {translation: es}, pt: {translation: pt}};

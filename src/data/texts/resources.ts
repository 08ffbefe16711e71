/*
 * Joins both languages in the shape i18next expects.
 */
import {esResources} from './es';
import {ptResources} from './pt';

/**
 * 'translation' is the default namespace of i18next, so keys need no prefix.
 */
export const resources = {es: {translation: esResources}, pt: {translation: ptResources}};

import {fold} from './fold';

/** Whether a text holds what somebody searches for. Phones put a blank after each word that they complete. */
export const holdsText = (text: string, searched: string) => fold(text).includes(fold(searched.trim()));

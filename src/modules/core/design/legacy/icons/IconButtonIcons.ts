/*
 * Gathers icon components under one set of names: ready ones from the kit, one from this folder,
 * and line drawings made from path data.
 */
import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import {CashIcon, DocumentIcon, ShopIcon} from 'native-ui-kit/icons/outlines';
import {TallimoPink} from './TallimoPink';

/**
 * A circle of radius 10 around 12, 12, made of two half arcs. Paths are appended to it as text, so
 * each has to begin with an absolute `M`.
 */
const DISC = 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0';
/**
 * Leaves the top free for the basket, whose lowest edge is at 8.5.
 */
const HAND =
  'M2 16.5l3.6-3.1a3.5 3.5 0 0 1 2.3-.9H12a1.9 1.9 0 0 1 0 3.8H9.5M5.5 21.5l1.3-1.2a3 3 0 0 1 2-.8H13a5 5 0 0 0 3.4-1.4l4.8-4.6a1.9 1.9 0 0 0-2.7-2.7L14 14.5';

/** The drawings of the profile's menu. */
export const IconButtonIcons = {
  Chevron: drawIcon('M9 6l6 6-6 6'),
  Document: DocumentIcon,
  Facebook: drawIcon(`${DISC}M16 7h-1.5a2.5 2.5 0 0 0-2.5 2.5V22M9 13h6`),
  HandBasket: drawIcon(`${HAND}M6.5 3.5h11l-1.3 5H7.8zM10 3.5L11 1.5M14 3.5L13 1.5`),
  HandCoins: CashIcon,
  ShareSocial: drawIcon(
    'M15 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0M15 19a3 3 0 1 0 6 0 3 3 0 1 0-6 0M8.6 13.5l6.8 4M15.4 6.5l-6.8 4',
  ),
  Shield: drawIcon('M12 22c5-2 8-5 8-10V5l-8-3-8 3v7c0 5 3 8 8 10z'),
  Store: ShopIcon,
  TallimoPink,
  Telegram: drawIcon(`${DISC}M17.5 7.5l-11 4 4 2 2 4zM10.5 13.5l7-6`),
};

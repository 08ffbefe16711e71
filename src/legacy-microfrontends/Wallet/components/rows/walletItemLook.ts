/*
 * Maps a wallet item type to its icon, colours and words through plain lookup tables. Colours are
 * taken from one fixed theme when the module loads, so they do not follow a theme chosen later by
 * a provider. Tables typed as a full Record must gain a line when a type is added, or compiling
 * fails. The Partial ones may leave a type out, and their readers must allow for undefined.
 */
import {themes, type IconName} from 'native-ui-kit';
import type {WalletItemType} from '../../enumerations';

export const {colors} = themes.tallimoTheme;

const {tertiary, neutrals, semantic, commons, secondary} = colors;
const {danger_100, danger_200} = semantic.danger_old;
const {success_100} = semantic.success_old;

interface ItemIcon {
  name: IconName;
  fillColor: string;
  sizeIcon: number;
  /** In degrees. */
  rotation?: number;
}

const incoming: ItemIcon = {name: 'IncomingTransactionIcon', fillColor: tertiary.tertiary_600, sizeIcon: 15};
/**
 * The same arrow as for incoming money, turned upside down and coloured as danger; a change to the
 * incoming name or size carries over.
 */
const outgoing: ItemIcon = {...incoming, fillColor: danger_200, rotation: 180};

/**
 * Types that share a look point to the same object, so changing one in place would change the
 * other too.
 */
const icons: Record<WalletItemType, ItemIcon> = {
  TRANSACTIONS: incoming,
  TRANSACTION_FAILURE: {name: 'WarningIcon', fillColor: '#F2930D', sizeIcon: 18},
  NEGATIVE_ENTRY: outgoing,
  DISBURMENT_DETAIL: incoming,
  DISBURSEMENT_DETAIL_NEGATIVE: outgoing,
  CONSIGNMENTS: {name: 'BankIcon', fillColor: neutrals.gray_700, sizeIcon: 15},
};

/**
 * Looks up without a check: a name outside the table gives an undefined icon, not an error.
 */
export const LoadSelectionItem = (ItemType: WalletItemType) => ({icon: icons[ItemType]});

export const setBgTransactionItem: Record<WalletItemType, string> = {
  TRANSACTIONS: commons.aeroBlue,
  TRANSACTION_FAILURE: '#FEEACD',
  NEGATIVE_ENTRY: danger_100,
  DISBURMENT_DETAIL: commons.aeroBlue,
  DISBURSEMENT_DETAIL_NEGATIVE: danger_100,
  CONSIGNMENTS: neutrals.gray_300,
};

export const setDisburmentTransactionLabelColor: Record<WalletItemType, string> = {
  TRANSACTIONS: tertiary.tertiary_600,
  TRANSACTION_FAILURE: '#D67D00',
  NEGATIVE_ENTRY: danger_200,
  DISBURMENT_DETAIL: success_100,
  DISBURSEMENT_DETAIL_NEGATIVE: danger_200,
  CONSIGNMENTS: neutrals.gray_800,
};

// For pages that show an entry by itself, in other words and colours than its row.

export const setTransactionLabelType: Partial<Record<WalletItemType, string>> = {
  TRANSACTIONS: 'En proceso',
  NEGATIVE_ENTRY: 'Pagado',
  DISBURMENT_DETAIL: 'Ingreso',
  DISBURSEMENT_DETAIL_NEGATIVE: 'Egreso',
  CONSIGNMENTS: 'Enviado',
};

/**
 * TRANSACTION_FAILURE has no product here, just as it has no label in the table above.
 */
export const setWalletTransactionProduct: Partial<Record<WalletItemType, string>> = {
  TRANSACTIONS: 'Datáfono',
  NEGATIVE_ENTRY: 'Ingresos extra',
  DISBURMENT_DETAIL: 'Datáfono',
  DISBURSEMENT_DETAIL_NEGATIVE: 'Ingresos extra',
  CONSIGNMENTS: 'Consignación',
};

/**
 * Differs from the label colours: TRANSACTIONS has success_100 here but tertiary_600 there, and
 * CONSIGNMENTS has secondary_500 instead of a gray.
 */
export const setTextValueColor: Record<WalletItemType, string> = {
  TRANSACTIONS: success_100,
  TRANSACTION_FAILURE: neutrals.gray_700,
  NEGATIVE_ENTRY: danger_200,
  DISBURMENT_DETAIL: success_100,
  DISBURSEMENT_DETAIL_NEGATIVE: danger_200,
  CONSIGNMENTS: secondary.secondary_500,
};

/**
 * Just CONSIGNMENTS has a label; the other types give undefined.
 */
export const setTransactionPaymentMethodLabel: Partial<Record<WalletItemType, string>> = {
  CONSIGNMENTS: 'Consignación',
};

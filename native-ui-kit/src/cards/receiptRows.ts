/*
 * Describes the rows a receipt can hold as a union told apart by type, so that a switch on that
 * field narrows a row to its own fields.
 */
import type {ReactNode} from 'react';
import type {TypographyProps} from '../typography/Typography';

export const RowTypes = {
  TitleAndLabel: 'titleAndLabel',
  TitleAndValue: 'titleAndValue',
  TitleTooltipLabelValue: 'titleTooltipLabelValue',
  DisplayChildren: 'displayChildren',
} as const;

/**
 * Keys and values must stay equal: ReceiptStatus is built from the keys, while comparisons use the
 * values.
 */
export const TransactionStatusOptions = {approved: 'approved', denied: 'denied', pending: 'pending'} as const;

export type ReceiptStatus = keyof typeof TransactionStatusOptions;

export interface ReceiptInfo {
  label?: string;
  value?: string;
  valueColor?: string;
  bold?: boolean;
  isLink?: boolean;
  onPress?: () => void;
  activeOpacity?: number;
  /** Drawn in place of a value. */
  renderValue?: ReactNode;
}

export interface TitleAndLabelRow {
  type: typeof RowTypes.TitleAndLabel;
  title?: string;
  labelTag?: string;
  aditionalLabel?: string;
  /**
   * Drawn only along with aditionalLabel.
   */
  aditionalValue?: string;
  aditionalLabelStyles?: {color?: string};
  label?: string;
  value?: string;
  labelStyles?: {color?: string} & Pick<TypographyProps, 'variant' | 'fontFamily'>;
}

export interface TitleAndValueRow {
  type: typeof RowTypes.TitleAndValue;
  title?: string;
  /**
   * Not drawn; 'Subtotal' here gets the value struck through on a denied receipt.
   */
  label?: string;
  value?: string;
  valueColor?: string;
  valueSize?: TypographyProps['variant'];
  shouldShowLineThrough?: boolean;
}

export interface TooltipRow {
  type: typeof RowTypes.TitleTooltipLabelValue;
  title?: string;
  tooltip?: string;
  /**
   * Falsy entries are dropped before drawing, so a line can be made conditional in place.
   */
  infoGroup?: (ReceiptInfo | null | undefined | false)[];
}

interface ChildrenRow {
  type: typeof RowTypes.DisplayChildren;
  value?: ReactNode;
}

export type TransactionReceiptRow = TitleAndLabelRow | TitleAndValueRow | TooltipRow | ChildrenRow;

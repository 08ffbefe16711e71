import type {ReactNode} from 'react';
import type {TypographyProps} from '../typography/Typography';

export type ReceiptStatus = 'approved' | 'denied' | 'pending';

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
  type: 'titleAndLabel';
  title?: string;
  labelTag?: string;
  aditionalLabel?: string;
  aditionalValue?: string;
  aditionalLabelStyles?: {color?: string};
  label?: string;
  value?: string;
  labelStyles?: {color?: string} & Pick<TypographyProps, 'variant' | 'fontFamily'>;
}

export interface TitleAndValueRow {
  type: 'titleAndValue';
  title?: string;
  label?: string;
  value?: string;
  valueColor?: string;
  valueSize?: TypographyProps['variant'];
  shouldShowLineThrough?: boolean;
}

export interface TooltipRow {
  type: 'titleTooltipLabelValue';
  title?: string;
  tooltip?: string;
  infoGroup?: (ReceiptInfo | null | undefined | false)[];
}

interface ChildrenRow {
  type: 'displayChildren';
  value?: ReactNode;
}

export type TransactionReceiptRow = TitleAndLabelRow | TitleAndValueRow | TooltipRow | ChildrenRow;

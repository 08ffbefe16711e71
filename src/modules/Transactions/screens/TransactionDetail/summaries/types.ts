import type {TFunction} from 'i18next';
import type {TallimoTheme, TypographyProps} from 'native-ui-kit';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentType, ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {TransactionPayment} from '@/modules/Contact/types';
import type {Country} from '@/modules/core/tables/countries';
import type {DetailedTransaction, NamedPaymentMethod} from '@/modules/Transactions/types';

export interface DetailRowProps {
  Icon?: ComponentType<DrawingProps>;
  title: string;
  value: string;
  titleProps?: TypographyProps;
  valueProps?: TypographyProps;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface TransactionStatusTag {
  label: string;
  /** Of the background. */
  color: string;
  labelColor: string;
}

export interface TransactionSummaryProps {
  title: string;
  transactionNumber: string;
  concept: string;
  amount: string;
  amountDescription: string;
  status?: TransactionStatusTag;
  billingDetails?: DetailRowProps[];
  details: DetailRowProps[];
  /** Closes the card. */
  cta?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What a summary is made from. */
export interface TransactionStrategyInput {
  transaction?: DetailedTransaction;
  contactName?: string;
  employeeName: string;
  hasPayments: boolean;
  /** What is still owed of a transaction with payments, else its value. */
  amount?: number;
  country: Partial<Country>;
  colors: TallimoTheme['colors'];
  t: TFunction;
  paymentMethods: NamedPaymentMethod[];
  /** The one that is shown, if it is a payment. */
  payment?: TransactionPayment;
  totalPayments: number;
  hasDebt: boolean;
  /** Only the owner's. */
  profit?: number;
}

/** A row, or nothing where its condition doesn't hold. */
export type DetailRowCandidate = DetailRowProps | false | undefined;

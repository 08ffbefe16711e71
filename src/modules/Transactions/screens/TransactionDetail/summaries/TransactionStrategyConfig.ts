/*
 * Sets out the parts that a kind of summary hands to buildTransactionStrategy, which calls them
 * with the input and, for some, the rows of commonsDetails.
 */
import type {TFunction} from 'i18next';
import type {ReactNode} from 'react';
import type {CommonDetails} from './commonsDetails';
import type {DetailRowCandidate, TransactionStatusTag, TransactionStrategyInput} from './types';

/** How one kind of summary differs from the others. */
export interface TransactionStrategyConfig {
  title: (t: TFunction) => string;
  amountDescription: (input: TransactionStrategyInput) => string;
  /**
   * May hold false or undefined for rows that don't apply; the builder drops those and keeps the
   * order.
   */
  getDetails: (input: TransactionStrategyInput, commons: CommonDetails) => DetailRowCandidate[];
  getBillingDetails?: (input: TransactionStrategyInput) => DetailRowCandidate[];
  amount?: (input: TransactionStrategyInput) => string;
  getConcept?: (input: TransactionStrategyInput, commons: CommonDetails) => string;
  getStatus?: (input: TransactionStrategyInput, commons: CommonDetails) => TransactionStatusTag;
  /**
   * Wins over getStatus and over the common status.
   */
  hideStatus?: boolean;
  getCTA?: (input: TransactionStrategyInput) => ReactNode;
}

/*
 * Turns a config into a function from the input to finished summary props. Each call first makes
 * the common rows and texts, then lets the config choose from them or replace them.
 */
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {commonsDetails} from './commonsDetails';
import type {TransactionStrategyConfig} from './TransactionStrategyConfig';
import type {DetailRowCandidate, DetailRowProps, TransactionStrategyInput, TransactionSummaryProps} from './types';

/** Makes the function that sums up transactions of one kind. */
export function buildTransactionStrategy(config: TransactionStrategyConfig) {
  const {title, amountDescription, getDetails, getBillingDetails, getConcept, getStatus, hideStatus, getCTA} = config;

  return (input: TransactionStrategyInput): TransactionSummaryProps => {
    const {t, country, amount = 0} = input;
    const commons = commonsDetails(input);

    // The fallbacks use ??, so an empty text counts as an answer: a payment without a description
    // shows an empty concept, not the one of its transaction.
    return {
      title: title(t),
      transactionNumber: commons.transactionNumber,
      concept: getConcept?.(input, commons) ?? commons.concept,
      amount: config.amount?.(input) ?? formatCurrency({country, value: amount}),
      amountDescription: amountDescription(input),
      details: getDetails(input, commons).filter(isDetailRow),
      billingDetails: getBillingDetails?.(input).filter(isDetailRow),
      status: hideStatus ? undefined : (getStatus?.(input, commons) ?? commons.status),
      cta: getCTA?.(input),
    };
  };
}

/**
 * As a type guard it narrows the filtered list to DetailRowProps[]. A row whose value is empty
 * still passes.
 */
const isDetailRow = (row: DetailRowCandidate): row is DetailRowProps => Boolean(row);

/*
 * Draws the wallet's empty, error and loading views, each picked by a type prop or by its own
 * component. Nothing is fetched or kept here; to see another case, add an element with another
 * type. The sourceScreen values differ between samples, as the views take the name of the screen
 * they stand on.
 */
import {Box} from '../components/foundations/Box';
import {EmptyStateView} from '../components/states/EmptyStateView';
import {ErrorHandler} from '../components/states/ErrorHandler';
import {ErrorHandlerView} from '../components/states/ErrorHandlerView';
import {MaskedLoaderBankInformation, MaskedLoaderConsignmentHistory} from '../components/states/MaskedLoaders';
import {Section} from './Section';

export function StateSamples() {
  // The loaders sit in boxes of fixed height, 100 and 236, so each has a definite space to lay
  // itself out in.
  return (
    <>
      <Section title="EmptyStateView">
        <EmptyStateView type="ERROR" sourceScreen="wallet-home" hasCTA />
        <EmptyStateView type="NOT_FOUND" sourceScreen="wallet-home" hasCTA />
        <EmptyStateView type="NOT_FOUND_DISBURSEMENTS" sourceScreen="wallet-home" />
      </Section>
      <Section title="ErrorHandler">
        <ErrorHandler errorType="TIME_OUT" sourceScreen="information-mpos" />
        <ErrorHandler errorType="NOT_FOUND" sourceScreen="wallet-home" />
      </Section>
      <Section title="ErrorHandlerView">
        <ErrorHandlerView errorType="ERROR" sourceScreen="consignment-history" />
        <ErrorHandlerView errorType="NOT_FOUND" sourceScreen="consignment-history" />
      </Section>
      <Section title="Masked loaders">
        <Box height={100}>
          <MaskedLoaderBankInformation />
        </Box>
        <Box height={236}>
          <MaskedLoaderConsignmentHistory />
        </Box>
      </Section>
    </>
  );
}

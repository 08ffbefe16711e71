/*
 * Builds one component per screen of the wallet, each filled with fixed sample data and wrapped in
 * InWallet for its context. The elements are created once, when the module loads, and form closes
 * over them; the screens themselves mount only when their sample is drawn. The keys of
 * builtInForms are the names that Gallery lists and hands on to GalleryPage.
 */
import type {ReactNode} from 'react';
import {
  BankInformationContent,
  ConsignmentHistory,
  DisbursementDetail,
  DisbursementOnDemandDetail,
  EditBankInformation,
  Home,
  InformationMpos,
  NegativeEntryDetail,
  SeeMoreOptions,
  TransactionDetail,
  VerifyDisbursementSummaryCard,
} from '../builtInForms';
import {Box} from '../components/foundations/Box';
import {createSummary, disbursementDetail, disbursements, posCredentials} from '../hooks/sampleAnswers';
import {InWallet} from './InWallet';

/**
 * Long enough to show how a screen lays out an identifier that hardly fits; other samples use
 * short ones such as "9184".
 */
const LONG_ID = '8f14e45f-ceea-167a-5a36-dedd4bea2543';
/**
 * The offset is part of the text, so this is 20:30 in UTC whatever zone the viewer is in.
 */
const date = '2023-02-12T15:30:00-05:00';
const payout = {...disbursementDetail, date};
/**
 * Both ends belong to the range: seven days, from the first millisecond of 1 May to the last of 7
 * May, in UTC.
 */
const week = {startDate: '2023-05-01T00:00:00.000Z', endDate: '2023-05-07T23:59:59.999Z', type: 'weeks'};

const fees = {
  creditCardTaxPercentage: 2.9,
  taxCreditCard: 2436,
  reteFuenteTaxPercentage: 1.5,
  reteFuente: 1260,
  reteIcaTaxPercentage: 0.414,
  reteIca: 347.76,
  reteIvaTaxPercentage: 15,
  reteIva: 2394,
};
/**
 * The total is subTotal less the four amounts in fees: 2436 + 1260 + 347.76 + 2394 = 6437.76, and
 * 98765432109 - 6437.76 = 98765425671.24. Nothing here computes it, so change the figures
 * together.
 */
const sale = {status: 'entry.created', subTotal: 98765432109, fees, total: 98765425671.24, date};

/**
 * Returns a component, not an element, since the gallery takes components. Call it at module
 * level: a call during render would make a new component type each time, and React would remount
 * the whole screen.
 */
const form = (content: ReactNode) =>
  function Sample() {
    return (
      <InWallet>
        <Box expand>{content}</Box>
      </InWallet>
    );
  };

/** Each fills a screen, so they show one at a time. */
export const builtInForms = {
  home: form(
    <Home
      showOptions={{showWalletDisbursementsTab: true, showMoneyFlowBanner: true}}
      walletTransactions={createSummary()}
    />,
  ),
  offer: form(<Home showOptions={{}} />),
  sale: form(<TransactionDetail transactionId={LONG_ID} transactionOrigin="SALE" detail={sale} />),
  failedSale: form(
    <TransactionDetail transactionId="9184" transactionOrigin="SALE" detail={{...sale, status: 'entry.failed'}} />,
  ),
  charge: form(
    <NegativeEntryDetail
      negativeEntryId="9183"
      detail={{date, value: 5000, description: 'Recarga de bolsa #9183', origin: 'MY_EARNINGS'}}
    />,
  ),
  payout: form(<DisbursementDetail disbursementId={LONG_ID} detail={payout} />),
  quickPayout: form(<DisbursementOnDemandDetail disbursementId="106199" detail={payout} />),
  verification: form(
    <VerifyDisbursementSummaryCard
      subtotal={98765432109}
      disbursementFee={5000}
      totalDisbursement={98765427109}
      totalTransactions={12}
    />,
  ),
  history: form(
    <>
      <ConsignmentHistory dateRange={week} disbursementsData={disbursements} />
      <BankInformationContent
        bankInformation={{
          accountNumber: '',
          bankDescription: 'BANCO DE LAS MICROFINANZAS - BANCAMIA S.A.',
          maskedAccountNumber: '************7890',
        }}
      />
    </>,
  ),
  emptyHistory: form(<ConsignmentHistory dateRange={week} disbursementsData={[]} />),
  account: form(<EditBankInformation />),
  terminal: form(<InformationMpos detail={posCredentials} />),
  moreOptions: form(<SeeMoreOptions showMoneyFlowBanner isGamificationBetaTester />),
};

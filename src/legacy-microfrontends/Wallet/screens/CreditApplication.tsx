import {money, pendingClock} from '../illustrations';
import type {WalletScreenProps} from '../routes';
import {Consumer} from '../views/renderer';

const pictures = {
  approvedImage: money,
  pendingImage: pendingClock,
};

export const CreditApplication = ({route}: WalletScreenProps<'credit-application'>) => (
  <Consumer view="walletCreditApplication" params={route.params} props={pictures} />
);

import type {WalletScreenProps} from '../../routes';
import {Consumer} from '../../views/renderer';

const pictures = {
  approvedImage: require('@/modules/core/design/images/pictures/money.png'),
  pendingImage: require('../../assets/illustrations/pendingClock.png'),
};

export const CreditApplication = ({route}: WalletScreenProps<'credit-application'>) => (
  <Consumer view="walletCreditApplication" params={route.params} props={pictures} />
);

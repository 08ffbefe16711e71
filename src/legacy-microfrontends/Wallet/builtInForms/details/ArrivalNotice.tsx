import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import {AlertMessage} from '../../components/messages/AlertMessage';

/** When the money of a quick payout reaches the bank. */
export const ArrivalNotice = () => (
  <AlertMessage hierarchy="info" onClose={false}>
    Recibirás el dinero entre
    <UnsafeBold> 30min </UnsafeBold>y <UnsafeBold>1hr</UnsafeBold>
  </AlertMessage>
);

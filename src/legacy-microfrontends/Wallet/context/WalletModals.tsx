import {Drawer} from '../components/overlays/Drawer';
import {CreditApplicationDrawer} from '../drawers/CreditApplicationDrawer';
import {CreateDisbursementErrorModal} from '../drawers/quickPayout/CreateDisbursementErrorModal';
import {DisbursementOnDemandDrawer} from '../drawers/quickPayout/DisbursementOnDemandDrawer';
import {DisbursementOnDemandErrorDrawer} from '../drawers/quickPayout/DisbursementOnDemandErrorDrawer';
import {SuccessfulCreateDisbursementModal} from '../drawers/quickPayout/SuccessfulCreateDisbursementModal';
import {RechargeBagActivationDrawer} from '../drawers/rechargeBag/RechargeBagActivationDrawer';
import {RechargeErrorModal} from '../drawers/rechargeBag/RechargeErrorModal';
import {SuccessfulRechargeModal} from '../drawers/rechargeBag/SuccessfulRechargeModal';
import {SendReportEmailDrawer} from '../drawers/sendReportEmail/SendReportEmailDrawer';
import type {ModalState} from '../hooks/useModalState';
import type {WalletContextValue} from './GlobalContext';

type OpenState = Pick<ModalState, 'opened' | 'close'>;

const asDrawer = ({opened, close}: OpenState) => ({open: opened, onClose: close});
const asModal = ({opened, close}: OpenState) => ({isVisible: opened, onDismiss: close});

/** The drawers and modals that any screen or view can open; later ones lie above earlier ones. */
export function WalletModals({
  disbursementOnDemandErrorDrawer,
  successfulCreateDisbursement,
  errorCreateDisbursement,
  disbursementOnDemandDrawer,
  rechargeBagActivation,
  creditApplicationDrawer,
  sendReportEmailDrawer,
  globalDrawer,
  successfulRechargeModal,
  rechargeErrorModal,
}: WalletContextValue['sharedModals']) {
  const recharge = successfulRechargeModal.value;
  const failedRecharge = rechargeErrorModal.value;

  return (
    <>
      <DisbursementOnDemandErrorDrawer {...asDrawer(disbursementOnDemandErrorDrawer)} />
      <SuccessfulCreateDisbursementModal
        {...asModal(successfulCreateDisbursement)}
        options={successfulCreateDisbursement.value}
      />
      <CreateDisbursementErrorModal {...asModal(errorCreateDisbursement)} options={errorCreateDisbursement.value} />
      <DisbursementOnDemandDrawer {...asDrawer(disbursementOnDemandDrawer)} />
      <RechargeBagActivationDrawer {...asDrawer(rechargeBagActivation)} />
      <CreditApplicationDrawer {...asDrawer(creditApplicationDrawer)} />
      <SendReportEmailDrawer {...asDrawer(sendReportEmailDrawer)} options={sendReportEmailDrawer.value} />
      <Drawer avoidKeyboard isVisible={globalDrawer.opened} onDismiss={globalDrawer.close}>
        {globalDrawer.value?.content}
      </Drawer>
      <SuccessfulRechargeModal
        {...asModal(successfulRechargeModal)}
        balanceAvailable={recharge?.balanceAvailable ?? 0}
        amount={recharge?.rechargedAmount ?? 0}
        rechargeId={recharge?.rechargeId}
      />
      <RechargeErrorModal
        {...asModal(rechargeErrorModal)}
        balanceAvailable={failedRecharge?.balanceAvailable ?? 0}
        amount={failedRecharge?.rechargedAmount ?? 0}
      />
    </>
  );
}

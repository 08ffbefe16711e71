import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import {cancelPayment} from '../../illustrations';
import {FeatureDrawer, type DrawerProps} from '../FeatureDrawer';
import {DISBURSEMENT_ON_DEMAND_ERROR_DRAWER_FEATURES} from './features';

/** Says that there is no money to send. */
export function DisbursementOnDemandErrorDrawer({open, onClose}: DrawerProps) {
  return (
    <FeatureDrawer
      open={open}
      onClose={onClose}
      illustration={cancelPayment}
      title="No tienes dinero por enviar"
      description={
        <>
          Vende con tu datáfono y recauda <UnsafeBold>dinero por enviar</UnsafeBold> para que disfrutes de este
          servicio.
        </>
      }
      features={DISBURSEMENT_ON_DEMAND_ERROR_DRAWER_FEATURES}
      color="yellow"
    />
  );
}

import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {native, node, notice, open, run} from './nodes';

/** How an application for a credit went. The view that leads here says so. */
export function walletCreditApplication({status}: Record<string, unknown>) {
  const texts =
    status === 'approved'
      ? {
          source: native('approvedImage'),
          title: '¡Tu crédito fue aprobado!',
          message: 'Te contactaremos por WhatsApp y correo electrónico para entregarte el dinero.',
        }
      : {
          source: native('pendingImage'),
          title: 'Estamos revisando tu solicitud',
          message: 'Daremos seguimiento a tu solicitud vía Whatsapp y correo electrónico',
        };
  return notice(
    {justify: 'center', ...texts},
    node('Button', {full: true, margin: {top: 'l'}, onPress: run(open(ROUTES.WALLET_HOME))}, 'Volver a Mi Dinero'),
  );
}

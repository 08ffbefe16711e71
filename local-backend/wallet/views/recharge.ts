import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {act, arg, card, figure, money, node, open, page, run} from './nodes';
import {goHomeSaying, sendAction} from './sendAction';
import type {ViewContext} from './ViewContext';

/** Moves money that is still here into the bag for extra income. */
export async function walletMoneyFlow(context: ViewContext) {
  const balanceAvailable = Math.max(0, context.wallet.available);
  // The field takes whole pesos.
  const max = Math.floor(balanceAvailable);
  const available = figure('Dinero disponible', money(balanceAvailable), {isStrong: true});
  if (max < 1) {
    return page(
      card(available),
      node('EmptyStateView', {
        type: 'NOT_FOUND',
        title: 'No tienes dinero disponible',
        message: 'Vende con tu datáfono para recargar tu bolsa con el dinero que aún no se envió a tu cuenta.',
      }),
    );
  }

  const send = await sendAction(context, 'recharge', {
    json: {amount: arg('0.amount')},
    onSuccess: [open(ROUTES.WALLET_HOME), act('openSuccessfulRechargeModal', arg('0'))],
    onAlreadyStored: [open(ROUTES.WALLET_HOME)],
    onError: [act('openRechargeErrorModal', {balanceAvailable, rechargedAmount: arg('1.amount')})],
    onErrorCode: {MORE_THAN_AVAILABLE: goHomeSaying('Ya no tienes tanto dinero disponible')},
  });
  return page(
    node(
      'Form',
      {expand: true},
      card(
        available,
        node('Box', {height: 'm'}),
        node('FormCurrencyField', {
          name: 'amount',
          label: '¿Cuánto quieres recargar?',
          placeholder: '$0',
          rules: {
            required: 'Escribe el monto de tu recarga',
            min: {value: 1, message: 'Escribe el monto de tu recarga'},
            max: {value: max, message: `Puedes recargar hasta ${money(max)}`},
          },
        }),
        node('FormCheckboxField', {
          name: 'terms',
          label: 'Acepto que el monto se descuente del dinero que aún no se envió a mi cuenta',
          rules: {required: true},
          margin: {top: 'm'},
        }),
      ),
      node('Box', {expand: true}),
      node('SubmitButton', {full: true, margin: {top: 'l'}, onSubmit: run(send)}, 'Recargar'),
    ),
  );
}

import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {money as subtract} from '../../books/money';
import {getBankAccount} from '../bankAccounts';
import {act, arg, card, figure, line, money, node, notice, open, page, run} from './nodes';
import type {PayoutTerms} from '../quickPayouts';
import {drawArrivalNote} from './payoutDetail';
import {goHomeSaying, sendAction} from './sendAction';
import type {ViewContext} from './ViewContext';

/** The last look at a quick payout before it is sent. */
export async function walletVerifyDisbursement(context: ViewContext) {
  const {wallet, fee, holder, c} = context;
  const {available: subtotal, waiting} = wallet;
  if (subtotal <= fee) {
    return drawObstacle(
      'No tienes dinero por enviar',
      'Vende con tu datáfono y recauda dinero por enviar para que disfrutes de este servicio.',
      'Volver a Mi Dinero',
      ROUTES.WALLET_HOME,
    );
  }
  if (!getBankAccount(c.var.backend.db, holder.storeId)) {
    return drawObstacle(
      'Agrega tu cuenta bancaria',
      'La necesitamos para enviarte tu dinero.',
      'Agregar cuenta',
      ROUTES.EDIT_BANK_INFORMATION,
      {returnTo: ROUTES.VERIFY_DISBURSEMENT, shownAccount: {}},
    );
  }

  const total = subtract(subtotal - fee);
  const confirm = await sendAction(context, 'quick-payout', {
    json: {},
    terms: {fee, subtotal, payoutCount: wallet.payouts.length} satisfies PayoutTerms,
    onSuccess: [open(ROUTES.WALLET_HOME), act('openSuccessfulCreateDisbursement', arg('0'))],
    onError: [act('openErrorCreateDisbursement', {totalDisbursement: total, subTotalDisbursement: subtotal})],
    onErrorCode: {
      ALREADY_SENT: goHomeSaying('Este dinero ya se envió a tu cuenta'),
      // The view comes anew, with what is left.
      LESS_THAN_SHOWN: [
        act('openAlert', {
          type: 'warning',
          message: 'No enviamos tu dinero: una recarga usó una parte. Revisa cuánto recibirás ahora.',
          duration: 6000,
        }),
      ],
    },
  });
  return page(
    card(
      drawArrivalNote(),
      node('Text.M', {bold: true, role: 'heading', margin: {bottom: 'xxs'}}, 'Resumen'),
      figure('Subtotal', money(subtotal)),
      figure('Comisión de envío', money(0 - fee)),
      line(),
      figure('Recibirás', money(total), {isStrong: true}),
      line(),
      figure('Transacciones que enviarás', String(waiting.filter(({isNegative}) => !isNegative).length)),
    ),
    node('Box', {expand: true}),
    node('SubmitButton', {full: true, margin: {top: 'l'}, onSubmit: run(confirm)}, 'Confirmar envío'),
  );
}

const drawObstacle = (title: string, message: string, label: string, ...target: Parameters<typeof open>) =>
  notice(
    {type: 'NOT_FOUND_DISBURSEMENTS', title, message},
    node('Button', {full: true, size: 'sm', margin: {top: 'm'}, onPress: run(open(...target))}, label),
  );

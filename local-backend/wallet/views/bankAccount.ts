import {ACCOUNT_NUMBER_RULES, ACCOUNT_TYPES, BANKS} from '@/legacy-microfrontends/Wallet/banks';
import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {maskAccountNumber} from '@/legacy-microfrontends/Wallet/utils/maskAccountNumber';
import {getBankAccount} from '../bankAccounts';
import {act, arg, card, figure, line, native, node, open, page, run} from './nodes';
import {sendAction} from './sendAction';
import type {ViewContext} from './ViewContext';

export function walletBankInformation({holder, c, flags}: ViewContext) {
  const account = getBankAccount(c.var.backend.db, holder.storeId);
  const edit = run(open(ROUTES.EDIT_BANK_INFORMATION, {shownAccount: {...account}}));
  if (!account) {
    return page(
      card(
        node('Text.M', {bold: true, role: 'heading'}, 'Aún no tienes una cuenta bancaria'),
        node(
          'Text.Sm',
          {color: 'neutrals.800', margin: {top: 'xxs'}},
          'Agrégala para recibir el dinero de tus ventas con datáfono.',
        ),
      ),
      node('Box', {expand: true}),
      node('Button', {full: true, margin: {top: 'l'}, onPress: edit}, 'Agregar cuenta bancaria'),
    );
  }

  const row = (name: string, ...text: Parameters<typeof node>[2][]) =>
    node(
      'Row',
      {align: 'center', padding: 'xs 0'},
      node(`Icon.Interface.${name}`, {width: native('iconSize'), height: native('iconSize')}),
      node('Text.Sm', {expand: true, color: 'neutrals.800', margin: {left: 'sm'}}, ...text),
    );
  return page(
    card(
      node('Text.M', {bold: true, role: 'heading'}, 'Abonamos tu dinero en esta cuenta'),
      line(),
      row('User', native('userFullname')),
      row('Bank', account.bank.bankDescription),
      row('Wallet', `${account.accountType.name} ${maskAccountNumber(account.accountNumber)}`),
    ),
    flags.canEditAccount && node('Box', {expand: true}),
    flags.canEditAccount &&
      node('Button', {full: true, hierarchy: 'secondary', margin: {top: 'l'}, onPress: edit}, 'Editar cuenta'),
  );
}

export async function walletEditBankInformationView(context: ViewContext) {
  const {holder, params, c} = context;
  const {userDocument, returnTo, shownAccount = getBankAccount(c.var.backend.db, holder.storeId)} = params;
  const alert = (type: string, message: string) => act('openAlert', {type, message, delay: 350});
  const save = await sendAction(context, 'bank-account', {
    before: {...(shownAccount as object), id: holder.storeId},
    json: {bankId: arg('0.bankId'), accountTypeId: arg('0.accountTypeId'), accountNumber: arg('0.accountNumber')},
    onSuccess: [
      act('sendEvent', {
        types: ['amplitude'],
        name: 'wallet_bank_info_completed',
        args: {store_id: holder.storeId, bank_id: arg('1.bankId')},
      }),
      open(returnTo === ROUTES.VERIFY_DISBURSEMENT ? ROUTES.VERIFY_DISBURSEMENT : ROUTES.BANK_INFORMATION),
      alert('success', 'La información de tu cuenta bancaria se actualizó exitosamente'),
    ],
    onError: [alert('danger', 'No se guardó la información de tu cuenta bancaria, por favor intenta nuevamente')],
    onErrorCode: {
      NO_ANSWER: [alert('warning', 'Aún no sabemos si se guardó tu cuenta bancaria, por favor intenta nuevamente')],
      CHANGED_MEANWHILE: [
        open(ROUTES.BANK_INFORMATION),
        act('openAlert', {
          type: 'warning',
          message: 'No guardamos tu cuenta: alguien más la cambió mientras tanto. Revisa cuál está ahora.',
          delay: 350,
          duration: 6000,
        }),
      ],
    },
  });

  return page(
    node(
      'Form',
      {expand: true},
      card(
        node('Text.M', {bold: true, role: 'heading'}, '¿En qué cuenta quieres recibir tu dinero?'),
        typeof userDocument === 'string' && userDocument !== '' && figure('Documento del titular', userDocument),
        node(
          'FormSelectField',
          {
            name: 'bankId',
            label: 'Banco',
            placeholder: 'Elige tu banco',
            rules: {required: 'Elige tu banco'},
            containerProps: {margin: {top: 'm'}},
          },
          ...BANKS.map(({id, name}) => node('SelectItem', {value: id}, name)),
        ),
        node('Box', {height: 'm'}),
        node(
          'FormRadioGroupField',
          {name: 'accountTypeId', label: 'Tipo de cuenta', rules: {required: 'Elige el tipo de cuenta'}},
          ...ACCOUNT_TYPES.map(({id, name}) => node('RadioButton', {value: id}, name)),
        ),
        node('FormTextField', {
          name: 'accountNumber',
          label: 'Número de cuenta',
          keyboardType: 'number-pad',
          dropsSeparators: true,
          rules: ACCOUNT_NUMBER_RULES,
        }),
      ),
      node('Box', {expand: true}),
      node('SubmitButton', {full: true, margin: {top: 'l'}, onSubmit: run(save)}, 'Guardar cuenta'),
    ),
  );
}

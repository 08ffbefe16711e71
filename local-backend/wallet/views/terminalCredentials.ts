import {supportPhones} from '@/data/texts/publisher';
import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {act, card, line, node, notice, open, page, run} from './nodes';
import {drawTag} from './statusMarks';
import type {ViewContext} from './ViewContext';

/** With what the store signs in on its terminal. */
export function walletInformationMpos({wallet, c}: ViewContext) {
  const {terminal} = wallet;
  if (!terminal) {
    return notice(
      {
        type: 'NOT_FOUND',
        title: 'Aún no tienes datáfono',
        message: 'Pídelo desde Mi Dinero y recibe pagos con tarjeta.',
      },
      node(
        'Button',
        {full: true, size: 'sm', margin: {top: 'm'}, onPress: run(open(ROUTES.WALLET_HOME))},
        'Ir a Mi Dinero',
      ),
    );
  }

  const row = (label: string, value: ReturnType<typeof node>) =>
    node(
      'Row',
      {justify: 'space-between', align: 'center', padding: 'xxs 0'},
      node('Text.Sm', {color: 'neutrals.800'}, label),
      value,
    );
  const drawState = () => {
    if (terminal.isBlocked) return drawTag('red', 'BLOQUEADO');
    return terminal.isActive ? drawTag('green', 'ACTIVO') : drawTag('gray', 'INACTIVO');
  };
  const chat = `${c.var.backend.settings.CHAT_URL}?phone=${encodeURIComponent(supportPhones.wallet)}`;
  return page(
    card(
      row('Estado del datáfono', drawState()),
      line(),
      row('Celular asociado', node('Text.M', {bold: true}, terminal.userName)),
      row('Clave', node('Palace', {}, terminal.passWord)),
    ),
    node('Box', {expand: true}),
    node(
      'Touchable',
      {
        align: 'center',
        padding: 'sm',
        radius: 'm',
        margin: {top: 'l'},
        border: '2 solid neutrals.900',
        'aria-label': 'Contacta a soporte',
        onPress: run(act('openLink', {link: chat})),
      },
      node('Icon.Interface.Whatsapp', {width: 24, height: 24}),
    ),
  );
}

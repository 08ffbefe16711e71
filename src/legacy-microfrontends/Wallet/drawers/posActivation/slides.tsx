import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import {
  Bank,
  Box,
  Clock,
  Coins,
  Message,
  Money,
  Movements,
  Phone,
  POS,
  Sheet,
  Wallet,
} from '../../components/icons/Interface';

/** What there is to know about the card terminal. */
export const getPOSActrivationDrawerSlides = () => [
  {
    title: 'Tenemos el mejor datáfono',
    features: [
      {Icon: Coins, text: 'Independiente del wifi y el celular. Trae SIM card con internet ilimitado.'},
      {Icon: Money, text: 'No pagas mensualidades ni comisión por retirar tu dinero'},
      {Icon: Clock, text: 'Recibes el dinero en tu cuenta al siguiente día hábil 100% gratis.'},
      {Icon: Box, text: 'Enviamos tu datáfono gratis a toda Colombia.'},
    ],
  },
  {
    title: '¿Por qué usar el datáfono de Tallimo?',
    features: [
      {Icon: Phone, text: 'Funciona sin celular.'},
      {Icon: Bank, text: 'Transfieres tu dinero a cualquier cuenta 100% gratis.'},
      {Icon: POS, text: 'Recibe pagos sin contacto.'},
      {Icon: Message, text: 'Tienes soporte inmediato para resolver todas tus dudas.'},
    ],
  },
  {
    title: 'Todo en un solo lugar',
    description: (
      <>
        Podrás revisar en tiempo real el estado de las transacciones de tus ventas desde la sección de{' '}
        <UnsafeBold>Mi dinero recaudado</UnsafeBold> dentro de la app
      </>
    ),
    features: [
      {Icon: Wallet, text: 'Encuentra la información del dinero que recibirás.'},
      {Icon: Sheet, text: 'Conoce el detalle de tus ventas por consignar.'},
      {Icon: Movements, text: 'Consulta el historial del dinero que te ha enviado Tallimo.'},
    ],
  },
];

/*
 * Holds the Spanish texts of empty states by screen and then by type. The lookup at the end hands
 * both names to findCase, which yields undefined when either is not in the table. Views must
 * therefore have texts of their own or do without.
 */
import {ROUTES} from '../../routes';
import {findCase} from './findCase';

export const TypesOfEmptyState = {
  ERROR: 'ERROR',
  NOT_FOUND: 'NOT_FOUND',
  NOT_FOUND_DISBURSEMENTS: 'NOT_FOUND_DISBURSEMENTS',
} as const;
export type TypesOfEmptyState = keyof typeof TypesOfEmptyState;

interface EmptyStateCase {
  title: string;
  message: string;
  /**
   * Left out where the case offers no action, as for all cases of the history.
   */
  button?: {hierarchy: 'primary' | 'secondary'; label: string};
}

/**
 * Keys are route values, not the names of the constants. NOT_FOUND_DISBURSEMENTS exists for
 * WALLET_HOME alone, so the history with that type gives undefined.
 */
const cases: Record<string, Partial<Record<TypesOfEmptyState, EmptyStateCase>>> = {
  [ROUTES.WALLET_HOME]: {
    ERROR: {
      title: 'Error de carga',
      message:
        'En este momento, no podemos cargar la información de tus transacciones. Inténtalo en unos minutos o contacta a soporte.',
      button: {hierarchy: 'secondary', label: 'Hablar con un asesor'},
    },
    NOT_FOUND: {
      title: 'No tienes envíos de dinero pendientes',
      message: 'Ya recibiste en tu cuenta el dinero de todas tus transacciones.',
      button: {hierarchy: 'primary', label: 'Ver consignaciones recibidas'},
    },
    NOT_FOUND_DISBURSEMENTS: {
      title: 'No tienes envíos rápidos en camino',
      message:
        'Con envío rápido en 30 minutos recibes en tu cuenta, el dinero Por enviar. En el historial de consignaciones consulta el dinero que has recibido en tu cuenta.',
    },
  },
  [ROUTES.CONSIGMENT_HISTORY]: {
    ERROR: {
      title: 'Hubo un error',
      message: 'En este momento no podemos cargar la información de tus consignaciones, por favor intenta nuevamente.',
    },
    NOT_FOUND: {
      title: 'No hay información por mostrar',
      message: 'No tienes consignaciones recibidas\nen tu cuenta en esta fecha',
    },
  },
};

/**
 * Takes unknown because both names may come from the back end; findCase checks them before any
 * lookup.
 */
export const EmptyStateCases = (sourceScreen: unknown, type: unknown) => findCase(cases, sourceScreen, type);

/*
 * Builds the help content of both languages once, when the module loads. The question texts come
 * from one list per language and the event names from a single table here, and withEvents joins
 * them by position. Both languages therefore report the same events, and the table and the two
 * lists have to change together. The videos are listed per language and take no part in that
 * matching.
 */
import {faqEsCO} from './faqEsCO';
import {faqPtBR} from './faqPtBR';
import {helpVideo, type FaqTextCategory, type HelpVideo} from './faqTypes';

/**
 * A question ready to show. Unlike in the source texts, answer and list are always present and are
 * empty when there is nothing to say, so readers can loop over them without a check.
 */
interface FaqQuestion {
  title: string;
  answer: string[];
  list: string[];
  /**
   * Carries the 'help_questions_' prefix already; the table below holds the name without it.
   */
  analytics: string;
  /**
   * Taken from the table unchanged, with no prefix. It isn't derived from the title, so rewording
   * a question keeps its event.
   */
  amplitude: string;
}

interface Faq {
  faq: {category: string; content: FaqQuestion[]}[];
  /**
   * Each language has its own choice and order, so the same index can be a different video:
   * 'venta' is first in Spanish and second in Portuguese.
   */
  videos: HelpVideo[];
}

/** Events of the questions, category by category: the app's analytics first, then product analytics. */
const events: [analytics: string, amplitude: string][][] = [
  [
    ['es_balance', 'que_es_el_balance'],
    ['hacer_balance', 'que_puedo_hacer_en_balance'],
  ],
  [
    ['add_venta', 'como_puedo_añadir_una_nueva_venta'],
    ['add_gasto', 'como_puedo_añadir_un_nuevo_gasto'],
    ['add_producto', 'como_puedo_añadir_un_producto_a_una_nueva_venta'],
    ['editar_transaccion', 'como_puedo_editar_transacciones'],
    ['eliminar_transaccion', 'como_puedo_eliminar_transacciones'],
  ],
  [
    ['encontrar_deudas', 'que_puedo_encontrar_en_deudas'],
    ['ver_clientes', 'como_puedo_ver_a_los_clientes_con_cuentas_por_pagar'],
    ['ver_proveedores', 'como_puedo_ver_los_proveedores_con_cuentas_por_cobrar'],
    ['abono_transaccion', 'como_puedo_registrar_un_abono_a_una_transaccion_especifica'],
    ['abono_cliente', 'como_puedo_registrar_un_abono_a_un_cliente'],
    ['abono_proveedores', 'como_puedo_registrar_un_abono_a_un_proveedor'],
    ['ver_abono', 'en_donde_puedo_ver_los_abonos_que_realice'],
  ],
  [
    ['crear_producto', 'como_puedo_crear_un_producto_nuevo'],
    ['editar_producto', 'como_puedo_editar_o_eliminar_un_producto'],
    ['editar_inventario', 'como_se_va_a_modificar_el_inventario_de_un_producto'],
  ],
  [
    ['crear_contacto', 'como_puedo_crear_nuevos_contactos'],
    ['editar_contacto', 'como_puedo_editar_o_eliminar_contactos'],
  ],
  [
    ['editar_negocio', 'como_puedo_editar_la_informacion_de_mi_negocio'],
    ['agregar_empleado', 'como_puedo_agregar_empleados_a_mi_negocio'],
  ],
  [
    ['informacion_perfil', 'que_informacion_puedo_encontrar_en_perfil'],
    ['crear_tarjeta', 'como_puedo_crear_y_compartir_mi_tarjeta_de_contacto_virtual'],
    ['cerrar_sesion', 'como_puedo_cerrar_sesion'],
  ],
];

/**
 * Returns new objects and leaves the source lists as they are. The defaults turn a missing answer
 * or list into an empty array.
 */
const withEvents = (categories: FaqTextCategory[]) =>
  categories.map(({category, content}, categoryIndex) => ({
    category,
    content: content.map(({title, answer = [], list = []}, questionIndex) => {
      // The "!" marks only quiet the compiler. A category or question without an entry in the
      // table throws here while the module loads, whereas a spare entry at the end of a row goes
      // unnoticed. For 'DÍVIDAS', at index 2, the first question takes 'encontrar_deudas', the
      // same as for 'Deudas'.
      const [analytics, amplitude] = events[categoryIndex]![questionIndex]!;
      // 'es_balance' becomes 'help_questions_es_balance', so the prefix must not be repeated in
      // the table.
      return {title, answer, list, analytics: `help_questions_${analytics}`, amplitude};
    }),
  }));

/** Frequent questions about the app. Remote configuration can replace them. */
export const FAQ_TALLIMO: Record<'es-CO' | 'pt-BR', Faq> = {
  'es-CO': {
    faq: withEvents(faqEsCO),
    videos: [
      helpVideo('venta', 'Cómo registrar una venta'),
      helpVideo('gasto', 'Cómo registrar un gasto'),
      helpVideo('inventario', 'Cómo crear tu inventario'),
      helpVideo('deuda', 'Cómo registrar una deuda'),
      helpVideo('recordatorio', 'Cómo enviar un recordatorio de pago'),
      helpVideo('abono', 'Cómo registrar un abono'),
      helpVideo('negocio', 'Cómo crear un nuevo negocio'),
      helpVideo('empleado', 'Cómo agregar empleados y unirte a un negocio'),
      helpVideo('tarjeta', 'Cómo crear tu tarjeta de contacto'),
      helpVideo('perfil', 'Cómo editar tu perfil'),
    ],
  },
  'pt-BR': {
    faq: withEvents(faqPtBR),
    videos: [
      helpVideo('shop', 'Como ativar sua loja virtual'),
      helpVideo('venta', 'Como registrar uma venda'),
      helpVideo('gasto', 'Como registrar um gasto'),
      helpVideo('inventario', 'Como criar seu inventário'),
      helpVideo('recordatorio', 'Como enviar um lembrete de pagamento'),
      helpVideo('empleado', 'Como adicionar um funcionário e entrar em um negócio'),
      helpVideo('recibo', 'Como criar recibos de pagamento'),
      helpVideo('tarjetacontacto', 'Como criar seu cartão de contato'),
      helpVideo('codbarras', 'Como adicionar produtos com código de barras'),
      helpVideo('contactos', 'Como adicionar contatos'),
    ],
  },
};

/**
 * Holds Spanish texts that code reads as plain properties, with no engine to fill values or choose
 * plurals. Singular and plural are therefore separate entries, such as sellsLabelOne and
 * sellsLabel, and the reader of the tree has to choose. Some entries are pieces of a sentence:
 * comparedYesterday starts with a space, so 'Tus ventas bajaron' followed by it reads 'Tus ventas
 * bajaron respecto a ayer', and trimming it would join two words. TextTree is taken from this
 * object, so adding, renaming or removing a key here changes what every object of that type must
 * contain.
 */
export const esCO = {
  commons: {
    no: 'No',
    yes: 'Sí',
  },
  errors: {
    offline: 'Estás offline. Conéctate a Internet para poder acceder a esta función',
  },
  home: {
    quickAccess: {
      title: 'Accesos rápidos',
    },
    shoppingSection: {
      seeMore: 'Ver más',
      add: 'Agregar',
    },
    modalDirection: {
      Title: 'Personaliza tu experiencia',
      Description: 'Conoce lo que tenemos para ofrecerte en tu zona.',
      ButtonContinue: 'Activar ubicación',
      ButtonSkip: 'Omitir',
    },
    homeWebView: {
      closeButton: 'Cerrar',
    },
  },
  inBox: {
    screenTitle: 'Notificaciones',
    badgedText: 'NUEVO',
    walkThroughMessage: 'Toca la notificación para ver el detalle.',
    missingAlertTitle: 'Esta notificación no está aquí',
    missingAlertMessage: 'Puede ser de otro de tus negocios. Para verla, cambia de negocio.',
    emptyStateTitle: 'Aquí verás tus notificaciones',
    emptyStateSubtitle: 'En los próximos días te enviaremos actualizaciones de tu negocio.',
    ctaText: 'DESCARGAR RESUMEN',
    shareReceiptMessage: 'Recibo de',
    trxDailyReceiptTitle: 'Resumen Diario',
    trxWeeklyReceiptTitle: 'Resumen semanal',
    trxMonthlyReceiptTitle: 'Resumen Mensual',
    trxWeeklyReceiptSubTitle: 'Tienda:',
    receiptTextCreatedBy: 'Creado por',
    biggestProductSelling: 'Tu producto más vendido fue:',
    biggestEarningProduct: 'El producto que más ingresos te trajo fue:',
    with: 'con',
    sale: 'venta',
    sales: 'ventas',
    earningProductConnector: 'por un total de',
    inventorySummaryAdvice:
      '¡No pierdas ventas! Asegúrate de tener suficiente stock de estos productos en tu inventario.',
    inventorySummaryAdditional: '¡Surte tu negocio con Tallimo aquí!',
    inventorySummaryCTA: 'GESTIONAR INVENTARIO',
    alerts: {
      summaryDetails: {
        sellsTitle: 'Ingresos',
        sellsSubtitle: 'El dinero que recibiste',
        sellsLabel: 'ventas por un total',
        sellsLabelOne: 'venta por un total',
        spendsTitle: 'Egresos',
        spendsSubtitle: 'El dinero que gastaste',
        spendsLabel: 'gastos por un total',
        spendsLabelOne: 'gasto por un total',
        balance: 'Balance',
        accumulativeDebtsTitle: 'Deudas acumuladas',
        accumulativeDebtsLabel: 'ventas que me deben',
        accumulativeDebtsLabelOne: 'venta que me deben',
        accumulativeSalesWithDebts: 'ventas con deuda',
        accumulativeSalesWithDebtsOne: 'venta con deuda',
        sellsMaintained: 'Tus ventas se han mantenido',
        sellsDown: 'Tus ventas bajaron',
        sellsUp: 'Tus ventas subieron',
        comparedYesterday: ' respecto a ayer',
        comparedLastWeek: ' respecto a la semana pasada',
        comparedLastMonth: ' respecto al mes pasado',
        motivation: '¡No las dejes caer! ',
        extraIncome: 'Vende más con ingresos extra.',
        expensesMaintained: 'Tus gastos se han mantenido',
        expensesUp: 'Tus gastos subieron',
        expensesDown: 'Tus gastos bajaron',
        expenseNeutralMotivation: '¡Puedes bajarlos!',
        expenseNegativeMotivation: '¡Puedes bajarlos!',
        expensePositiveMotivation: '¡Mantenlos bajos!',
        b2bCtatext: 'Surte tu negocio con nosotros',
      },
    },
  },
  onboarding: {
    permissionsModalTitle: '¿Podrías darnos acceso a tu localización?',
    permissionsModalMsg: 'Necesitamos tu permiso para poder continuar.',
    permissionsModalNeutral: 'Preguntar más tarde',
    permissionsModalCancel: 'Cancelar',
    permissionsModalOk: 'Ok',
  },
  profile: {
    helpWhatsApp: '¿Necesitas ayuda?',
  },
  welcome: {
    signInPhone: {
      // A function because the text needs values: step(2, 5) gives 'Paso 2 de 5'. Both numbers are
      // printed as they come, with no check of range or order, so the caller counts from 1. As
      // part of TextTree it asks other languages for a function too, which leaves each free to
      // place the numbers where its grammar wants them. It also means the tree can't go through
      // JSON whole, since functions are dropped there.
      step: (step: number, total: number) => `Paso ${step} de ${total}`,
    },
  },
};

/** Texts that the language context gives to screens as properties. */
export type TextTree = typeof esCO;

/**
 * Gathers the Spanish texts that belong to no single section, from receipts and the barcode
 * scanner to permissions and ratings. paymentTypes is keyed by payment type id as a string, with
 * gaps: 3 and 9 to 11 have no text, so a lookup there yields the key. Its entries '8' and shop
 * share one wording. barcode.finish needs a count: 1 gives "FINALIZAR 1 PRODUCTO ESCANEADO", 4 or
 * 0 takes the _plural text. The three parts of regularSale's description read as one sentence, as
 * do subTitle and subTitleHint, so their trailing spaces and line breaks must stay.
 */
export const commons = {
  tryAgain: 'Inténtalo de nuevo en un minuto',
  help: '¿Necesitas ayuda?',
  from: 'de',
  forceUpdate: {
    title: 'Estamos mejorando para ti y tu negocio.',
    subTitle: 'Hicimos algunos cambios importantes en esta última versión, ',
    subTitleHint: 'actualiza la app y sigue disfrutando de todas las funcionalidades.',
    text_action_button: 'Actualizar app',
  },
  core: {
    cardsDrawer: {
      subtitle: 'Selecciona el tipo de venta que quieres hacer.',
      label: 'Nueva venta',
      productsSale: {
        title: 'Venta de productos',
        description: 'Registra una venta seleccionando \nlos productos de tu inventario.',
      },
      regularSale: {
        title: 'Venta libre',
        descriptionRegularOne: 'Registra un ingreso ',
        descriptionBold: 'sin seleccionar \nproductos ',
        descriptionRegularTwo: 'de tu inventario.',
      },
    },
    movements: {
      filterCalendar: {
        title: 'Elige el periodo que quieres ver:',
        day: 'Diario',
        week: 'Semanal',
        month: 'Mensual',
        year: 'Anual',
        personalized: 'Rango personalizado',
        select: 'SELECCIONA LAS FECHAS',
        save: 'Guardar',
      },
    },
    config: {
      roles: {
        owner: 'Propietario',
        administrator: 'Administrador',
        employee: 'Empleado',
        seller: 'Vendedor',
      },
    },
    editStore: {
      headerPersonalEditStore: 'Cuenta personal',
    },
  },
  withoutInter: {
    title: 'Parece que no estás conectado a internet',
    subtitle: 'Verifica tu conexión e inténtalo nuevamente.',
    ctaLabel: 'Intentar de nuevo',
  },
  shareReceipt: {
    title: 'Recibo de',
    image: 'Compartir como imagen',
    pdf: 'Compartir como PDF',
    format: 'Formato del comprobante',
    fileName: 'comprobante',
    success: 'Comprobante compartido con éxito',
    error: 'Ocurrió un error al compartir tu comprobante. Inténtalo de nuevo.',
  },
  barcode: {
    title: 'Código de barras',
    scan: 'Escanear código de barras',
    instructions: 'Coloca un código de barras para\nescanear',
    finish: 'FINALIZAR 1 PRODUCTO ESCANEADO',
    finish_plural: 'FINALIZAR {{count}} PRODUCTOS ESCANEADOS',
    typedCode: 'Escribe el código',
    addCode: 'Agregar',
    noCamera: 'No encontramos una cámara',
    noCameraHelp: 'Escribe los números que están debajo de las barras.',
    noPermission: 'No podemos usar la cámara',
    noPermissionHelp: 'Permite usarla en tu navegador o escribe los números que están debajo de las barras.',
  },
  paymentTypes: {
    '1': 'Efectivo',
    '2': 'Tarjeta',
    '4': 'Transferencia bancaria',
    '5': 'Otro',
    '6': 'Deuda',
    '7': 'Link de pago',
    '8': 'Efectivo contra entrega',
    '12': 'Datáfono',
    '13': 'Nequi',
    '14': 'Daviplata',
    shop: 'Efectivo contra entrega',
  },
  productInventoryUpdateCard: {
    defaultProductName: 'Producto',
    units: 'unidades',
  },
  genericError: {
    title: 'Ocurrió un error al cargar la información',
    subtitle: 'Inténtalo nuevamente en un minuto.',
    ctaLabel: 'Intentar de nuevo',
  },
  productScanner: {
    error: 'Error al escanear el producto',
  },
  permissions: {
    deniedTitle: 'No tienes permisos para realizar esta acción',
    deniedDescription: 'Pídele al propietario del negocio que te dé permisos.',
  },
  transactionStatus: {
    deliveryPaid: 'Pagado',
    mPosFailStatus: 'Pago rechazado',
    fail: 'Pago fallido',
    inProgress: 'En proceso',
  },
  toast: {
    error: 'Ocurrió un error',
  },
  rating: {
    title: '¿Qué tan probable es que recomiendes \nTallimo a tus amigos?',
    left: 'Nada probable',
    right: 'Muy probable',
    motivation: '¿Por qué nos diste esta calificación?',
    send: 'Enviar',
    loading: 'Enviando...',
    error: 'Tuvimos problemas, vuelve a intentarlo.',
    success: 'Calificación enviada con éxito. ¡Gracias!',
  },
  blockedAccount: {
    titleBlockPayLinks: 'Por el momento no puedes ingresar a esta información. Por favor, contacta a Soporte.',
    buttonText: 'Contactar a soporte',
  },
  errors: {
    offline: 'Estás offline. Conéctate a Internet para poder acceder a esta función',
    unknownError:
      'Ha ocurrido un error, por favor intenta nuevamente. Si necesitas ayuda, comunícate con servicio al cliente',
  },
  contactSupport: {
    hello: 'Hola',
    from: 'de',
    whatsappMsg: 'y necesito ayuda con',
    helloImFrom: 'Hola, soy de',
  },
  splashScreen: {
    tagline: 'Tu negocio, siempre en orden',
  },
  confirmDiscard: {
    title: 'Estás a punto de salir sin guardar cambios',
    cancel: 'Cancelar',
    confirm: 'Salir sin guardar',
  },
};

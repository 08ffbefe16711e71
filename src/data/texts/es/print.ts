/**
 * Provides the Spanish texts for connecting a Bluetooth printer, along with the wording of a
 * sample receipt. The `test` group uses fixed sample values instead of placeholders, such as
 * "Venta No.678943", so a trial print needs no real sale. `cantHaveBlueLabel` sends the user to
 * the phone's settings, while `bluePermissionsLabel` asks for the same permission without
 * mentioning them, so the two aren't interchangeable. Keys such as `activateluetoothBottomSheet`
 * and `bussinesName` are part of the lookup path exactly as spelled; renaming one means changing
 * its callers and the Portuguese section together.
 */
export const print = {
  selectPrinter: 'Seleccionar impresora',
  noPrinters: 'Vincula tu impresora en los ajustes de bluetooth de tu celular y vuelve a intentarlo.',
  blueSelectLabel: 'Recuerda activar el bluetooth de tu celular para conectarte y usar una impresora.',
  paperSize: 'Tamaño del papel',
  tooltipConnect: 'Presiona “Conectar” para usar tu impresora.',
  headerTitle: 'Impresora',
  connect: 'Conectar',
  printTest: 'Imprimir prueba',
  disconnect: 'Desconectar',
  activateluetoothBottomSheet: {
    title: 'Activa el bluetooth de tu celular',
    description: 'Para ver el listado de dispositivos, activa primero el bluetooth.',
    ctaButtonText: 'Entiendo',
  },
  test: {
    title: 'IMPRESION DE PRUEBA',
    bussinesName: 'Nombre del negocio',
    clientAddress: 'Dirección del negocio',
    clientCellphone: 'Cel: xxxxxxxxx',
    saleN: 'Venta No.678943',
    seller: 'Vendedor: Nombre del vendedor',
    paymentStatus: 'Estado de pago: Pagado',
    client: 'Cliente: Nombre del cliente',
    thanks: '¡Muchas gracias!',
    products: {
      product1: 'Producto 1',
      product2: 'Producto 2',
      product3: 'Producto 3',
    },
  },
  alerts: {
    success: {
      title: 'Conexión exitosa',
      message: 'Puedes imprimir tus comprobantes desde el detalle de cada venta.',
    },
    error: {
      title: 'No pudimos conectarnos a tu impresora',
      message: 'Revisa que esté conectada, asegúrate de que esté encendida e inténtalo de nuevo.',
    },
  },
  bluePermissions: {
    blueLabelOff: '¿Quieres utilizar una impresora bluetooth?',
    cantHaveBlueLabel:
      'Para hacerlo, debes habilitar a Tallimo los permisos para conectarse al bluetooth en la configuración de tu celular.',
    bluePermissionsLabel:
      'Para hacerlo, debes habilitar a Tallimo los permisos para conectarse al bluetooth de tu celular.',
    bluePermissionsButton: 'Habilitar permisos',
  },
  headers: {
    description: 'Descripción',
    quantity: 'Cant',
    value: 'Valor',
  },
};

/**
 * Gives clients and providers parallel key trees, so code can switch between them by the first
 * key; a key added to one usually needs its twin. Two branches have no twin: emptyState at the top
 * of provider, and summaryReminder under the client's contactDetail. aggregates follows the
 * engine's count, with "agregado" for 1 and "agregados" for 0 or 2. The reminder's
 * pendingPaymentsSingular and pendingPaymentsPlural lack the _plural suffix, so the caller must
 * choose between them. Its message needs contactName, amount and storeName, and carries bold tags
 * that the engine leaves in the text.
 */
export const contactsV2 = {
  client: {
    header: 'Clientes',
    ctaButtonAddContact: 'Agregar cliente',
    contactsTotal: 'Clientes totales',
    aggregates: 'agregado',
    aggregates_plural: 'agregados',
    loading: 'Cargando información...',
    search: {
      title: 'No se encontraron resultados',
      description: 'Prueba con otra búsqueda o agrega un nuevo cliente.',
      cta: 'Agregar clientes',
    },
    contactForm: {
      phone: 'Número de celular de tu cliente',
      AddHeader: 'Crear cliente',
      EditHeader: 'Editar cliente',
      name: {
        label: 'Nombre',
        placeholder: 'Ingresa el nombre de tu cliente',
      },
      document: {
        type: 'Tipo de documento',
        typePlaceholder: 'Selecciona una opción',
        bottomSheetTitle: 'Documento',
        number: 'Número de documento',
        numberPlaceholder: 'Ingresa solo números',
      },
      comments: {
        label: 'Comentarios',
        placeholder: 'Detalles importantes sobre el cliente',
      },
      ctas: {
        deleteContact: 'Eliminar cliente',
        addContact: 'Crear cliente',
        editContact: 'Guardar cambios',
      },
      validations: {
        name: 'Este campo es obligatorio',
        phone: 'Este campo es obligatorio',
      },
      alerts: {
        addSuccess: 'Cliente creado exitosamente',
        editSuccess: 'Cambios guardados con éxito',
        deleteSuccess: 'Cliente eliminado exitosamente',
        addErrorDuplicate: 'Ya existe un cliente o proveedor con este nombre o número de teléfono',
        addError: 'Error al crear el cliente',
        editError: 'Error al guardar los cambios del cliente',
      },
    },
    importContactList: {
      add: 'Agregar',
      added: 'Agregado',
    },
    contactDetail: {
      gone: 'Este cliente ya no está en tu lista',
      total: 'Total por cobrar',
      header: 'Detalle de cliente',
      emptyState: {
        title: 'Este cliente no tiene deudas pendientes.',
      },
      summaryList: {
        total: 'Ventas por cobrar',
        paymentsNumber: 'Número de abonos',
        totalPayments: 'Total abonado',
      },
      receivableSales: {
        title: 'Ventas por cobrar',
        credit: 'A crédito',
      },
      footer: {
        edit: 'Editar',
        delete: 'Eliminar',
      },
      deleteBottomSheet: {
        title: '¿Estás seguro que deseas eliminar este contacto?',
        ctaCancel: 'Cancelar',
        ctaDelete: 'Sí, eliminar',
      },
      summaryReminder: {
        pending: 'Pendiente',
        netoDebt: 'Deuda neta',
        paid: 'Abonado',
        pendingPaymentsSingular: 'Tienes un pago pendiente desde el día {{date}}.',
        pendingPaymentsPlural: 'Tienes {{paymentsNumber}} pagos pendientes desde el día {{date}}.',
        message:
          'Hola {{contactName}},\n\nEsperamos que estés teniendo un buen día. Queremos recordarte que tienes un pago pendiente de \n<bold>{{amount}}</bold> con {{storeName}}.\n\nSabemos lo importante que es llevar tus cuentas al día, por eso te invitamos a realizar tu pago lo antes posible.\n\n<bold>Este mensaje se envió a través de la aplicación Tallimo®</bold>',
        messageTitle: 'Recordatorio de pago {{storeName}}',
        sendReminder: 'Enviar recordatorio',
      },
    },
    addBottomSheet: {
      title: 'Crear o importar contacto',
      addContact: 'Crear contacto',
      importContact: 'Importar contacto',
    },
  },
  provider: {
    header: 'Proveedores',
    ctaButtonAddContact: 'Agregar proveedor',
    contactsTotal: 'Proveedores totales',
    aggregates: 'agregado',
    aggregates_plural: 'agregados',
    loading: 'Cargando información...',
    search: {
      title: 'No se encontraron resultados',
      description: 'Prueba con otra búsqueda o agrega un nuevo proveedor.',
      cta: 'Agregar proveedores',
    },
    emptyState: {
      title: 'Aún no tienes proveedores',
      description: 'Agrega tus proveedores para llevar el control de tus deudas.',
      cta: 'Agregar proveedores',
    },
    contactForm: {
      phone: 'Número de celular de tu proveedor',
      AddHeader: 'Crear proveedor',
      EditHeader: 'Editar proveedor',
      name: {
        label: 'Nombre',
        placeholder: 'Ingresa el nombre de tu proveedor',
      },
      document: {
        type: 'Tipo de documento',
        typePlaceholder: 'Selecciona una opción',
        bottomSheetTitle: 'Documento',
        number: 'Número de documento',
        numberPlaceholder: 'Ingresa solo números',
      },
      comments: {
        label: 'Comentarios',
        placeholder: 'Detalles importantes sobre el proveedor',
      },
      ctas: {
        deleteContact: 'Eliminar proveedor',
        addContact: 'Crear proveedor',
        editContact: 'Guardar cambios',
      },
      validations: {
        name: 'Este campo es obligatorio',
        phone: 'Este campo es obligatorio',
      },
      alerts: {
        addSuccess: 'Proveedor creado exitosamente',
        editSuccess: 'Cambios guardados con éxito',
        deleteSuccess: 'Proveedor eliminado exitosamente',
        addErrorDuplicate: 'Ya existe un proveedor o cliente con este nombre o número de teléfono',
        addError: 'Error al crear el proveedor',
        editError: 'Error al guardar los cambios del proveedor',
      },
    },
    importContactList: {
      add: 'Agregar',
      added: 'Agregado',
    },
    contactDetail: {
      gone: 'Este proveedor ya no está en tu lista',
      total: 'Total por pagar',
      header: 'Detalle de proveedor',
      emptyState: {
        title: 'No tienes deudas pendientes con este proveedor.',
      },
      summaryList: {
        total: 'Gastos por pagar',
        paymentsNumber: 'Número de abonos',
        totalPayments: 'Total abonado',
      },
      receivableSales: {
        title: 'Gastos por pagar',
        credit: 'A crédito',
      },
      footer: {
        edit: 'Editar',
        delete: 'Eliminar',
      },
      deleteBottomSheet: {
        title: '¿Estás seguro que deseas eliminar este contacto?',
        ctaCancel: 'Cancelar',
        ctaDelete: 'Sí, eliminar',
      },
    },
    addBottomSheet: {
      title: 'Crear o importar contacto',
      addContact: 'Crear contacto',
      importContact: 'Importar contacto',
    },
  },
  requestPermissions: {
    title: 'Solicitud de permisos',
    subtitle:
      'Para el buen funcionamiento del módulo de contactos, por favor, permite el acceso a los contactos en tu dispositivo.',
    ctaButtonText: 'Solicitar permisos',
    permissionBlockedText:
      'Parece que has rechazado y bloqueado los permisos para acceder a los contactos en tu dispositivo. Por favor, habilita los permisos en la configuración de tu dispositivo.',
  },
};

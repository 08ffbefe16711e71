import type {FaqTextCategory} from './faqTypes';

export const faqEsCO: FaqTextCategory[] = [
  {
    category: 'Balance',
    content: [
      {
        title: '¿Qué es el balance?',
        answer: [
          'Es el resultado de tus ingresos menos tus egresos en las fechas que elijas.',
          'Si es positivo, en esas fechas tu negocio recibió más dinero del que gastó; si es negativo, gastó más del que recibió.',
        ],
      },
      {
        title: '¿Qué puedo hacer en Balance?',
        list: [
          'Ver tus ingresos y egresos por día, semana, mes o año.',
          'Buscar una venta o un gasto.',
          'Filtrar tus movimientos por método de pago, cliente, proveedor o empleado.',
          'Descargar reportes de tu negocio.',
        ],
      },
    ],
  },
  {
    category: 'Venta o Gasto',
    content: [
      {
        title: '¿Cómo puedo añadir una nueva venta?',
        list: [
          'Entra a “Balance” y toca “Nueva venta”.',
          'Elige “Venta de productos” o “Venta libre”.',
          'Si elegiste productos, selecciónalos y confirma las cantidades.',
          'Si elegiste venta libre, ingresa el valor.',
          'Marca si la venta ya está pagada o queda como deuda.',
          'Escoge la fecha y, si quieres, el cliente.',
          'Selecciona el método de pago.',
          'Toca “Crear venta”.',
        ],
      },
      {
        title: '¿Cómo puedo añadir un nuevo gasto?',
        list: [
          'Entra a “Balance” y toca “Nuevo gasto”.',
          'Marca si el gasto ya está pagado o queda como deuda.',
          'Escoge la fecha.',
          'Selecciona la categoría del gasto.',
          'Ingresa el valor.',
          'Si quieres, escoge el proveedor y dale un nombre al gasto.',
          'Selecciona el método de pago.',
          'Toca “Crear gasto”.',
        ],
      },
      {
        title: '¿Cómo puedo añadir un producto a una nueva venta?',
        list: [
          'Entra a “Balance” y toca “Nueva venta”.',
          'Elige “Venta de productos”.',
          'Busca el producto por su nombre o por su categoría.',
          'Si aún no existe, créalo con “Crear producto”.',
          'Toca el producto para agregarlo.',
          'Si tiene variantes, escoge cuáles vendiste.',
          'Ajusta la cantidad.',
          'Repite los pasos con los demás productos.',
          'Confirma los productos y revisa el total.',
          'Completa los datos de la venta y toca “Crear venta”.',
        ],
      },
      {
        title: '¿Cómo puedo editar transacciones?',
        list: [
          'Entra a “Balance” y toca la venta o el gasto.',
          'Toca “Editar”.',
          'Cambia los datos que necesites.',
          'Guarda los cambios.',
        ],
      },
      {
        title: '¿Cómo puedo eliminar transacciones?',
        list: ['Entra a “Balance” y toca la venta o el gasto.', 'Toca “Eliminar” y confirma.'],
      },
    ],
  },
  {
    category: 'Deudas',
    content: [
      {
        title: '¿Qué puedo encontrar en Deudas?',
        answer: [
          'El dinero que te deben tus clientes, el que les debes a tus proveedores y los abonos que has registrado.',
        ],
      },
      {
        title: '¿Cómo puedo ver a los clientes con cuentas pendientes?',
        list: [
          'Entra a “Deudas”.',
          'Toca “Por cobrar”.',
          'Verás a cada cliente con el total que te debe. Toca uno para ver el detalle.',
        ],
      },
      {
        title: '¿Cómo puedo ver a los proveedores con cuentas pendientes?',
        list: [
          'Entra a “Deudas”.',
          'Toca “Por pagar”.',
          'Verás a cada proveedor con el total que le debes. Toca uno para ver el detalle.',
        ],
      },
      {
        title: '¿Cómo puedo registrar un abono a una transacción específica?',
        list: [
          'Entra a “Deudas”.',
          'Elige “Por cobrar” o “Por pagar”.',
          'Toca el cliente o el proveedor.',
          'Toca la deuda a la que quieres abonar.',
          'Toca “Registrar abono”.',
          'Ingresa el valor, la fecha y el método de pago.',
          'Toca “Registrar abono” para guardarlo.',
        ],
      },
      {
        title: '¿Cómo puedo registrar un abono de un cliente?',
        answer: ['El abono se reparte entre las deudas que el cliente tiene contigo.'],
        list: [
          'Entra a “Deudas” y toca “Por cobrar”.',
          'Toca el cliente.',
          'Toca “Registrar abono”.',
          'Ingresa el valor, la fecha y el método de pago.',
          'Toca “Registrar abono” para guardarlo.',
        ],
      },
      {
        title: '¿Cómo puedo registrar un abono a un proveedor?',
        answer: ['El abono se reparte entre las deudas que tienes con el proveedor.'],
        list: [
          'Entra a “Deudas” y toca “Por pagar”.',
          'Toca el proveedor.',
          'Toca “Registrar abono”.',
          'Ingresa el valor, la fecha y el método de pago.',
          'Toca “Registrar abono” para guardarlo.',
        ],
      },
      {
        title: '¿En dónde puedo ver los abonos que realicé?',
        answer: [
          'Los abonos suman en tu balance el día en que los registras.',
          'También los encuentras en el detalle de cada cliente o proveedor:',
        ],
        list: [
          'Entra a “Deudas”.',
          'Elige “Por cobrar” o “Por pagar”.',
          'Busca el cliente o el proveedor.',
          'Toca su nombre.',
          'Toca “Abonos”.',
          'Revisa la fecha y el valor de cada uno.',
          'Toca un abono para ver su detalle.',
        ],
      },
    ],
  },
  {
    category: 'Inventario',
    content: [
      {
        title: '¿Cómo puedo crear un producto nuevo?',
        list: [
          'Entra a “Inventario”.',
          'Toca “Crear producto”.',
          'Escribe el nombre y el precio.',
          'Agrega el costo y la cantidad disponible.',
          'Si quieres, agrega una foto, una categoría y una descripción.',
          'Toca “Crear producto” para guardarlo.',
        ],
      },
      {
        title: '¿Cómo puedo editar o eliminar un producto?',
        list: [
          'Entra a “Inventario”.',
          'Toca el producto.',
          'Para editarlo, cambia sus datos y toca “Guardar cambios”.',
          'Para eliminarlo, toca “Eliminar producto” y confirma.',
        ],
      },
      {
        title: '¿Cómo se va a modificar el inventario de un producto?',
        answer: ['Cada venta resta unidades y cada compra las suma. También puedes corregir la cantidad tú mismo.'],
        list: [
          'Para corregir la cantidad, entra a “Inventario”.',
          'Busca el producto y tócalo.',
          'Escribe la cantidad disponible.',
          'Toca “Guardar cambios”.',
          'Para restar lo que vendes, toca “Nueva venta” en “Balance”.',
          'Elige “Venta de productos” y selecciona el producto.',
          'Toca “Crear venta”.',
          'Para sumar lo que compras, toca “Nuevo gasto” en “Balance”.',
          'Escoge la categoría “Compra de productos e insumos” y selecciona el producto.',
          'Toca “Crear gasto”.',
        ],
      },
    ],
  },
  {
    category: 'Contactos',
    content: [
      {
        title: '¿Cómo puedo crear nuevos contactos?',
        list: [
          'Entra a tu perfil.',
          'Toca “Contactos de cobro” para tus clientes o “Contactos de pago” para tus proveedores.',
          'Crea el contacto o impórtalo desde tu celular.',
          'Completa sus datos y guárdalo.',
        ],
      },
      {
        title: '¿Cómo puedo editar o eliminar contactos?',
        list: [
          'Entra a tu perfil y abre la lista de tus clientes o de tus proveedores.',
          'Toca el contacto.',
          'Toca “Editar” o “Eliminar”.',
        ],
      },
    ],
  },
  {
    category: 'Mi negocio',
    content: [
      {
        title: '¿Cómo puedo editar la información de mi negocio?',
        list: [
          'Toca el nombre de tu negocio en la parte de arriba.',
          'Toca “Editar” junto al negocio.',
          'Cambia el nombre, el tipo de negocio o la foto.',
          'Revisa el celular, la dirección y los demás datos.',
          'Guarda los cambios.',
        ],
      },
      {
        title: '¿Cómo puedo agregar empleados a mi negocio?',
        list: [
          'Entra a “Empleados”.',
          'Toca “Crear empleado”.',
          'Escribe su nombre y su número de celular.',
          'Selecciona su rol y revisa sus permisos.',
          'Confirma los datos.',
          'Pídele que ingrese a Tallimo con ese número de celular.',
        ],
      },
    ],
  },
  {
    category: 'Perfil',
    content: [
      {
        title: '¿Qué información puedo encontrar en Perfil?',
        answer: ['Tus datos, tus contactos, la impresora, los documentos legales y la opción para cerrar sesión.'],
      },
      {
        title: '¿Cómo puedo crear y compartir mi tarjeta de contacto virtual?',
        list: [
          'Entra a tu perfil.',
          'Toca tu nombre.',
          'Completa los datos que quieres mostrar y guárdalos.',
          'Comparte la tarjeta con tus clientes.',
        ],
      },
      {
        title: '¿Cómo puedo cerrar sesión?',
        answer: ['Tus datos quedan guardados y los verás de nuevo cuando vuelvas a ingresar.'],
        list: ['Entra a tu perfil.', 'Baja hasta el final y toca “Cerrar sesión”.', 'Confirma.'],
      },
    ],
  },
];

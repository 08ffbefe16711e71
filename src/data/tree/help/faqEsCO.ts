/*
 * Supplies the Spanish help questions as plain data, grouped by category, with an optional answer
 * in paragraphs and an optional list of steps. It holds no event names: withEvents in
 * faqTallimo.ts adds them by position, first of the category and then of the question within it.
 * The order here is therefore part of the contract, while titles and wording can change freely.
 * The Portuguese questions follow the same order and go through the same step.
 */
import type {FaqTextCategory} from './faqTypes';

/**
 * To add, move or remove a question, change the events table and the Portuguese list at the same
 * place. The second question of 'Inventario' is at [3][1], so it gets
 * 'help_questions_editar_producto'. A question beyond the end of its events row throws as soon as
 * faqTallimo.ts loads, but swapping two questions raises no error and gives each the other's
 * events. A question may leave out answer or list, which then become empty arrays. Where both
 * exist, the paragraphs can lead into the steps, as the one on past abonos does with its closing
 * colon.
 */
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
          'Escoge la fecha y el cliente, que solo es obligatorio en una deuda.',
          'Si ya está pagada, selecciona el método de pago.',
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
          'Escoge el proveedor, que solo es obligatorio en una deuda.',
          'Si ya está pagado, selecciona el método de pago.',
          'Toca “Crear gasto”.',
        ],
      },
      {
        title: '¿Cómo puedo añadir un producto a una nueva venta?',
        list: [
          'Entra a “Balance” y toca “Nueva venta”.',
          'Elige “Venta de productos”.',
          'Busca el producto por su nombre o por su categoría.',
          'Si aún no existe, créalo con “Nuevo producto”.',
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
          'Todos aparecen en “Balance”, en la fecha de cada abono.',
          'Mientras el cliente o el proveedor tenga deudas pendientes, también los encuentras en “Deudas”:',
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
          'Entra a “Inventario”, o a “Menú” si tienes un restaurante.',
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
          'Entra a “Inventario”, o a “Menú” si tienes un restaurante.',
          'Toca el producto y entra a “Editar producto”.',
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
          'Toca “Actualizar unidades”.',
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
          'Entra a “Home” y toca “Clientes” o “Proveedores”.',
          'Toca “Agregar cliente” o “Agregar proveedor”.',
          'Elige “Crear contacto”, o “Importar contacto” si ya lo tienes en tu celular.',
          'Si lo creas, completa sus datos y guárdalo.',
        ],
      },
      {
        title: '¿Cómo puedo editar o eliminar contactos?',
        list: ['Entra a “Home” y toca “Clientes” o “Proveedores”.', 'Toca el contacto.', 'Toca “Editar” o “Eliminar”.'],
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
          'Toca “EDITAR” junto al negocio.',
          'Cambia el nombre, el tipo de negocio o la foto.',
          'Revisa el celular, la dirección y los demás datos.',
          'Toca “Guardar”.',
        ],
      },
      {
        title: '¿Cómo puedo agregar empleados a mi negocio?',
        list: [
          'Entra a “Home” y toca “Empleados”.',
          'Toca “Crear empleado”.',
          'Escribe su nombre y su número de celular.',
          'Selecciona su rol y revisa sus permisos.',
          'Toca “Crear empleado” y confirma los datos.',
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
        answer: [
          'Tus datos, la opción para agregar otro negocio, la impresora (en Android), los documentos legales y el botón para cerrar sesión.',
        ],
      },
      {
        title: '¿Cómo puedo crear y compartir mi tarjeta de contacto virtual?',
        list: [
          'Tu catálogo es tu tarjeta: entra a “Home” y toca “Catálogo virtual” o “Menú digital”.',
          'Toca “URL del menú”.',
          'Si quieres, cambia el enlace y toca “Guardar”.',
          'Toca “Compartir” y envíalo a tus clientes.',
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

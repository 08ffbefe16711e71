import {helpVideo} from './faqTypes';

export const HELP_VIDEOS = [
  helpVideo('venta', 'Cómo registrar una venta'),
  helpVideo('gasto', 'Cómo registrar un gasto'),
  helpVideo('inventario', 'Cómo crear tu inventario'),
  helpVideo('deuda', 'Cómo registrar una deuda'),
  helpVideo('recordatorio', 'Cómo enviar un recordatorio de pago'),
  helpVideo('abono', 'Cómo registrar un abono'),
  helpVideo('negocio', 'Cómo crear un nuevo negocio'),
  helpVideo('empleado', 'Cómo agregar un empleado rápidamente'),
  helpVideo('tarjeta', 'Cómo crear tu tarjeta de contacto'),
  helpVideo('perfil', 'Cómo editar tu perfil'),
  helpVideo('orders', 'Cómo gestionar los pedidos de tu tienda virtual'),
];

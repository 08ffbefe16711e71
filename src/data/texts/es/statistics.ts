/**
 * Holds the Spanish texts of the statistics screens, with empty states worded separately for
 * restaurants and other businesses where their next step differs. `comparativeDescription` is
 * assembled from other entries: `comparativeStartDay` with "lunes" and the `today` interval read
 * "Comparado con el lunes de la semana anterior". That is why `today` says "la semana": a day is
 * set against the same day a week earlier. i18next chooses a `_plural` form by `count`, but these
 * texts print `{{units}}`, so a lookup must pass both; 3 for each gives "3 productos vendidos".
 */
export const statistics = {
  salesScreenTitle: 'Ventas',
  earningsScreenTitle: 'Ganancias',
  expensesScreenTitle: 'Gastos',
  tipsScreenTitle: 'Propinas',
  employeesScreenTitle: 'Ventas por empleado',
  comparativeDescription: 'Comparado con {{startDate}} {{interval}} anterior',
  comparativeStartDay: 'el {{day}} de ',
  comparativeIntervalDefault: 'el periodo',
  mostSold: 'Más vendido',
  quantitySold: '{{units}} producto vendido',
  quantitySold_plural: '{{units}} productos vendidos',
  comparativeIntervalOptions: {
    today: 'la semana',
    week: 'la semana',
    biweekly: 'la quincena',
    month: 'el mes',
    quarterly: 'el trimestre',
    semester: 'el semestre',
  },
  statsError: {
    title: 'Ocurrió un error al intentar mostrar tus estadísticas',
    description: 'Por favor inténtalo de nuevo en unos minutos.',
    action: 'Intentar nuevamente',
  },
  statsDashboard: {
    earningsTitle: 'Ganancias totales',
    employeeSalesAverage: 'Promedio de ventas por empleado',
    salesEmpty: 'No tienes ventas en este periodo',
    expensesEmpty: 'No tienes gastos en este periodo',
    earningsEmpty: 'No tienes ganancias en este periodo',
    emptyTitle: 'Aún no tienes estadísticas para mostrar',
    emptySubtitle: 'Empieza a utilizar la funcionalidad de movimientos para obtener estadísticas de tu negocio.',
    goToMovements: 'Ir a movimientos',
    restaurantEmptyTitle: 'Aún no tienes estadísticas para mostrar',
    restaurantEmptySubtitle:
      'Empieza a utilizar la funcionalidad de mesas para obtener estadísticas de tu restaurante.',
    goToTables: 'Ir a mesas',
  },
  salesStats: {
    totalSalesTitle: 'Ventas totales',
  },
  expensesStats: {
    totalExpensesTitle: 'Gastos totales',
  },
  salesDetail: {
    title: 'Productos vendidos',
  },
  salesEmpty: {
    title: 'No tienes ventas registradas en este periodo',
    restaurantDescription:
      'Empieza a utilizar la funcionalidad de mesas para registrar todos los ingresos de tu restaurante.',
    restaurantAction: 'Ir a mesas',
    businessDescription:
      'Empieza a utilizar la funcionalidad de movimientos para registrar todos los ingresos de tu negocio.',
    businessAction: 'Ir a movimientos',
  },
  earningsDetail: {
    title: 'Ganancias por día',
  },
  earningsTable: {
    totalLabel: 'Total ventas',
    earningLabel: 'Ganancia',
  },
  earningsEmpty: {
    title: 'No tienes ganancias registradas en este periodo',
    description: 'Crea recetas en tu menú y nosotros te ayudaremos a calcular el costo real de tus platos.',
    descriptionAllStoreType: 'Registra el costo en tu inventario para calcular las ganancias de tus ventas.',
  },
  employeesTable: {
    title: 'Ventas de tus empleados',
    totalProductsSold: '{{units}} producto vendido',
    totalProductsSold_plural: '{{units}} productos vendidos',
  },
  employeesStats: {
    totalSalesAverage: 'Promedio de ventas',
    starEmployee: 'Empleado estrella',
  },
  employeesEmpty: {
    title: 'Tus empleados no tienen ventas en este periodo',
    description: 'Crea tus empleados para saber cuánto vende cada uno.',
    action: 'Ir a empleados',
  },
  tipCategories: {
    allTips: 'Total propinas',
    cash: 'Efectivo',
    pos: 'Datáfono',
    bankTransfer: 'Transferencia',
  },
  tipsDetail: {
    title: 'Propinas por empleado',
  },
  tipsEmpty: {
    title: 'No tienes propinas registradas en este periodo',
    description: 'Agrega propinas a las ventas de tus mesas para verlas aquí.',
    ctaLabel: 'Ir a mesas',
  },
  tipsEmployeesEmpty: {
    title: 'Crea tus empleados para repartir las propinas',
    description:
      'Las propinas se reparten en partes iguales. Para asignar otros porcentajes, ingresa desde un computador.',
    ctaLabel: 'Ir a empleados',
  },
  expensesDetail: {
    title: 'Gastos por categoría',
  },
  expensesEmpty: {
    title: 'No tienes gastos registrados en este periodo',
    restaurantDescription: 'Empieza a crear gastos para tener un registro de los gastos de tu restaurante.',
    businessDescription: 'Empieza a crear gastos para tener un registro de los gastos de tu negocio.',
    action: 'Ir a movimientos',
  },
};

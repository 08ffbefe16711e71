/**
 * Spanish texts for the home screen: shortcuts to record a sale or an expense, section titles, a
 * notice for unavailable sections and the prompt to complete the profile.
 */
export const home = {
  quickAccess: {
    sale: 'Registrar Venta',
    expense: 'Registrar Gasto',
  },
  suggestions: {
    title: 'Sugeridos para ti',
  },
  statistics: {
    title: 'Estadísticas',
  },
  unavailable: 'Esta sección no está disponible',
  extraIncome: {
    title: 'Ingresos extra',
    balance: 'Saldo de tu bolsa',
  },
  completeProfile: {
    modal: {
      title: 'Actualiza los datos de tu perfil',
      description: 'Completa tu perfil para tener una mejor experiencia en la app.',
      button: 'Actualizar datos',
    },
  },
};

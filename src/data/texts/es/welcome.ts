/*
 * Supplies Spanish texts for the bottom tabs, the offline notice, the notification consent and the
 * welcome banner. `firstResources` includes this section, so it is available before sign-in.
 */
import {legalName} from '../publisher';

/**
 * `bottomNavInventory` and `restaurantsInventory` are two labels for the inventory tab, the second
 * reading "Menú" for restaurants. `lawContent` is a template literal, so the legal name is already
 * in the string when i18next receives it and a lookup has no value to pass.
 */
export const welcome = {
  feedback: {
    notifications: {
      offLine: {
        default: 'Modo sin conexión. Algunas \nfuncionalidades no están disponibles.',
      },
    },
  },
  bottomTabs: {
    bottomNavHome: 'Inicio',
    bottomNavTables: 'Mesas',
    bottomNavDebts: 'Deudas',
    bottomNavInventory: 'Inventario',
    restaurantsInventory: 'Menú',
  },
  legalModalColombia: {
    title:
      'En Tallimo, queremos que seas el primero en enterarte de nuestras promociones, descuentos exclusivos y novedades.',
    bottomContent: '¡Sigue conectado con Tallimo!',
    acceptNotifications: 'Acepto recibir notificaciones',
    lawContent: `Para seguir recibiendo nuestros mensajes, solo haz clic en "ACEPTO". Con esto, nos das tu autorización expresa, libre y voluntaria para que ${legalName} pueda enviarte notificaciones en horarios más amplios establecidos por la Ley 2300 de 2023.`,
  },
  featureOnboardingCompletedDrawer: {
    title: '¡Lo hiciste increíble! Completaste tus tareas',
    subtitle: 'Te recomendamos seguir creando tu inventario para sacarle el mayor provecho a Tallimo.',
    goToInventory: 'Seguir creando mi inventario',
    doLater: 'Lo haré después',
  },
  statistics: {
    title: 'Estadísticas',
  },
  banner: {
    default: {
      title: 'Administra tu negocio fácil y seguro',
      description: 'Lleva el control de tus ventas, deudas e inventario sin estrés, ni complicaciones.',
    },
  },
};

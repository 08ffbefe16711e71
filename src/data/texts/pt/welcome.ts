import type {welcome as Texts} from '../es/welcome';
import {legalName} from '../publisher';

export const welcome: typeof Texts = {
  feedback: {
    notifications: {
      offLine: {
        default: 'Modo offline. Algumas \nfuncionalidades não estão disponíveis.',
      },
    },
  },
  bottomTabs: {
    bottomNavHome: 'Início',
    bottomNavTables: 'Mesas',
    bottomNavDebts: 'Dívidas',
    bottomNavInventory: 'Inventário',
    restaurantsInventory: 'Menu',
  },
  legalModalColombia: {
    title:
      'En Tallimo, queremos que seas el primero en enterarte de nuestras promociones, descuentos exclusivos y novedades.',
    bottomContent: '¡Sigue conectado con Tallimo!',
    acceptNotifications: 'Acepto recibir notificaciones',
    lawContent: `Para seguir recibiendo nuestros mensajes, solo haz clic en "ACEPTO". Con esto, nos das tu autorización expresa, libre y voluntaria para que ${legalName} pueda enviarte notificaciones en horarios más amplios establecidos por la Ley 2300 de 2023.`,
  },
  featureOnboardingCompletedDrawer: {
    title: 'Mandou bem! Você completou suas tarefas',
    subtitle: 'Recomendamos continuar criando seu inventário para aproveitar ao máximo o Tallimo.',
    goToInventory: 'Continuar criando meu inventário',
    doLater: 'Vou fazer depois',
  },
  statistics: {
    title: 'Estatísticas',
  },
  banner: {
    default: {
      title: 'Gerencie seu negócio de forma fácil e segura',
      description: 'Controle suas vendas, dívidas e estoque sem estresse nem complicações.',
    },
  },
};

import type {digitalMenu as Texts} from '../es/digitalMenu';

export const digitalMenu: typeof Texts = {
  digitalMenu: 'Menu digital',
  virtualCatalog: 'Catálogo virtual',
  saved: 'Salvar',
  share: 'Compartilhar',
  download: 'Baixar',
  storeUrl: {
    title: 'Compartilhe o link para que possam ver seu\ncatálogo.',
    firstTitle: 'Escreva como termina o seu link, por exemplo “loja-rosa”. Depois você poderá compartilhá-lo.',
    inputLabel: 'Altere e compartilhe seu link',
    errorUrl: 'Este URL já está em uso, escolha outro',
    errorCharacters: 'Use só letras sem acento nem ç, números e hifens, sem espaços',
  },
  schedules: {
    toggleLabel: 'Selecione esta opção se você não atende neste dia',
    scheduleInLabel: 'Abertura',
    scheduleOutLabel: 'Fechamento',
    close: 'Fechado',
    closesNextDay: 'Fecha no dia seguinte',
    hour: 'Hora',
    minute: 'Minutos',
    confirm: 'Confirmar',
  },
  sections: {
    schedules: 'Horário de atendimento',
    menuUrl: 'URL do menu',
    shareQR: 'Compartilhar QR',
  },
  days: {
    MONDAY: 'Segunda-feira',
    TUESDAY: 'Terça-feira',
    WEDNESDAY: 'Quarta-feira',
    THURSDAY: 'Quinta-feira',
    FRIDAY: 'Sexta-feira',
    SATURDAY: 'Sábado',
    SUNDAY: 'Domingo',
  },
};

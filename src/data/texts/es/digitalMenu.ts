/**
 * Spanish texts for the digital menu: its link, its QR code and its opening hours. The days are
 * keyed by English weekday names in capitals, and lookups are case sensitive, so "Monday" would
 * not find "Lunes". The line break in storeUrl.title is part of the text.
 */
export const digitalMenu = {
  digitalMenu: 'Menú digital',
  virtualCatalog: 'Catálogo virtual',
  saved: 'Guardar',
  share: 'Compartir',
  download: 'Descargar',
  storeUrl: {
    title: 'Comparte el enlace para que puedan ver tu\ncatálogo.',
    inputLabel: 'Modifica y comparte tu link',
    errorUrl: 'Esta URL ya está en uso, elige otra',
  },
  schedules: {
    toggleLabel: 'Selecciona esta opción si no tienes servicio este día',
    scheduleInLabel: 'Apertura',
    scheduleOutLabel: 'Cierre',
    close: 'Cerrado',
  },
  sections: {
    schedules: 'Horario de atención',
    menuUrl: 'URL del menú',
    shareQR: 'Compartir QR',
  },
  days: {
    MONDAY: 'Lunes',
    TUESDAY: 'Martes',
    WEDNESDAY: 'Miércoles',
    THURSDAY: 'Jueves',
    FRIDAY: 'Viernes',
    SATURDAY: 'Sábado',
    SUNDAY: 'Domingo',
  },
};

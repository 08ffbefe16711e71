/** What screen readers say for buttons that show only an icon. */
const SPOKEN_LABELS = {
  es: {
    back: 'Volver',
    choosePeriod: 'Elegir periodo',
    clear: 'Borrar',
    close: 'Cerrar',
    edit: 'Editar',
    quantity: 'Cantidad',
    remove: 'Eliminar',
    search: 'Buscar',
  },
  pt: {
    back: 'Voltar',
    choosePeriod: 'Escolher período',
    clear: 'Apagar',
    close: 'Fechar',
    edit: 'Editar',
    quantity: 'Quantidade',
    remove: 'Excluir',
    search: 'Buscar',
  },
};

let labels = SPOKEN_LABELS.es;

export function setSpokenLanguage(language: string) {
  labels = language === 'pt' ? SPOKEN_LABELS.pt : SPOKEN_LABELS.es;
}

export const getSpokenLabel = (name: keyof typeof labels) => labels[name];

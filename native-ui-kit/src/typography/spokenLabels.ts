/** What screen readers say for buttons that show only an icon. */
const SPOKEN_LABELS = {
  es: {
    back: 'Volver',
    chooseDate: 'Elegir fecha',
    choosePeriod: 'Elegir periodo',
    clear: 'Borrar',
    clearAll: 'Borrar todo',
    close: 'Cerrar',
    country: 'País',
    divide: 'Dividir',
    edit: 'Editar',
    loading: 'Cargando',
    lower: 'Disminuir',
    minus: 'Restar',
    multiply: 'Multiplicar',
    percent: 'Por ciento',
    plus: 'Sumar',
    quantity: 'Cantidad',
    raise: 'Aumentar',
    remove: 'Eliminar',
    search: 'Buscar',
  },
  pt: {
    back: 'Voltar',
    chooseDate: 'Escolher data',
    choosePeriod: 'Escolher período',
    clear: 'Apagar',
    clearAll: 'Apagar tudo',
    close: 'Fechar',
    country: 'País',
    divide: 'Dividir',
    edit: 'Editar',
    loading: 'Carregando',
    lower: 'Diminuir',
    minus: 'Subtrair',
    multiply: 'Multiplicar',
    percent: 'Por cento',
    plus: 'Somar',
    quantity: 'Quantidade',
    raise: 'Aumentar',
    remove: 'Excluir',
    search: 'Buscar',
  },
};

let labels = SPOKEN_LABELS.es;

export function setSpokenLanguage(language: string) {
  labels = language === 'pt' ? SPOKEN_LABELS.pt : SPOKEN_LABELS.es;
}

export type SpokenLabel = keyof typeof labels;

export const getSpokenLabel = (name: SpokenLabel) => labels[name];

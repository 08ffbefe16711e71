/** What screen readers say for buttons that show only an icon. */
const SPOKEN_LABELS = {
  es: {
    add: 'Agregar',
    back: 'Atrás',
    chooseDate: 'Elegir fecha',
    choosePeriod: 'Elegir periodo',
    clear: 'Borrar',
    clearAll: 'Borrar todo',
    close: 'Cerrar',
    country: 'País',
    divide: 'Dividir',
    download: 'Descargar',
    edit: 'Editar',
    filter: 'Filtros',
    help: 'Ayuda',
    information: 'Más información',
    loading: 'Cargando',
    lower: 'Disminuir',
    matches: 'Resultados',
    minus: 'Restar',
    more: 'Más opciones',
    multiply: 'Multiplicar',
    next: 'Siguiente',
    notifications: 'Notificaciones',
    percent: 'Por ciento',
    print: 'Imprimir',
    profile: 'Perfil',
    progress: 'Progreso',
    quantity: 'Cantidad',
    raise: 'Aumentar',
    remove: 'Eliminar',
    scan: 'Escanear código',
    search: 'Buscar',
    selected: 'seleccionado',
    sort: 'Ordenar',
  },
  pt: {
    add: 'Adicionar',
    back: 'Voltar',
    chooseDate: 'Escolher data',
    choosePeriod: 'Escolher período',
    clear: 'Apagar',
    clearAll: 'Apagar tudo',
    close: 'Fechar',
    country: 'País',
    divide: 'Dividir',
    download: 'Baixar',
    edit: 'Editar',
    filter: 'Filtros',
    help: 'Ajuda',
    information: 'Mais informações',
    loading: 'Carregando',
    lower: 'Diminuir',
    matches: 'Resultados',
    minus: 'Subtrair',
    more: 'Mais opções',
    multiply: 'Multiplicar',
    next: 'Próximo',
    notifications: 'Notificações',
    percent: 'Por cento',
    print: 'Imprimir',
    profile: 'Perfil',
    progress: 'Progresso',
    quantity: 'Quantidade',
    raise: 'Aumentar',
    remove: 'Excluir',
    scan: 'Ler código',
    search: 'Buscar',
    selected: 'selecionado',
    sort: 'Ordenar',
  },
};

/**
 * Only the exact string 'pt' gives Portuguese; any other value, such as 'en', gives Spanish.
 */
export const getSpokenLabels = (language: string) => SPOKEN_LABELS[language === 'pt' ? 'pt' : 'es'];

/**
 * Shared by the whole app and Spanish until `setSpokenLanguage` is called.
 */
let labels = SPOKEN_LABELS.es;

/**
 * Swaps the table for later lookups only. It doesn't make React render again, so labels that are
 * already on the screen keep their old words until their component next renders.
 */
export function setSpokenLanguage(language: string) {
  labels = getSpokenLabels(language);
}

/**
 * Taken from the Spanish table. A key that Portuguese lacks makes the assignment in
 * `setSpokenLanguage` fail to compile, which keeps the two tables in step.
 */
export type SpokenLabel = keyof typeof labels;

/**
 * Looks the word up at the time of the call, so call it while rendering: a result kept in a module
 * constant would stay in the first language.
 */
export const getSpokenLabel = (name: SpokenLabel) => labels[name];

import {useTranslation} from 'react-i18next';

// Read aloud by screen readers only.
const LABELS = {
  es: {
    back: 'Atrás',
    profile: 'Perfil',
    search: 'Buscar',
    help: 'Ayuda',
    inbox: 'Notificaciones',
    filter: 'Filtros',
    clear: 'Borrar',
    close: 'Cerrar',
  },
  pt: {
    back: 'Voltar',
    profile: 'Perfil',
    search: 'Buscar',
    help: 'Ajuda',
    inbox: 'Notificações',
    filter: 'Filtros',
    clear: 'Limpar',
    close: 'Fechar',
  },
};

/** Names for buttons that show only an icon. */
export function useIconLabels() {
  const {i18n} = useTranslation();
  return LABELS[i18n.language === 'pt' ? 'pt' : 'es'];
}

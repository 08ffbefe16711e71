import {useTranslation} from 'react-i18next';

// Read aloud by screen readers only.
const LABELS = {
  es: {back: 'Atrás', profile: 'Perfil', help: 'Ayuda', inbox: 'Notificaciones', filter: 'Filtros'},
  pt: {back: 'Voltar', profile: 'Perfil', help: 'Ajuda', inbox: 'Notificações', filter: 'Filtros'},
};

export function useHeaderLabels() {
  const {i18n} = useTranslation();
  return LABELS[i18n.language === 'pt' ? 'pt' : 'es'];
}

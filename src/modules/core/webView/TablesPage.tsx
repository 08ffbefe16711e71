/*
 * Shows the web page with the tables of the store that is open, whose id is part of the path.
 */
import {useTranslation} from 'react-i18next';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {useSession} from '@/modules/core/session/SessionContext';

/**
 * Made once, outside the component: a new lazy type on each render would mount the page anew.
 */
const TallimoWebView = lazyScreen(() => import('./TallimoWebView'), 'TallimoWebView');

/** The tables of a restaurant. */
export function TablesPage() {
  const {t} = useTranslation();
  const {store} = useSession();
  return <TallimoWebView path={`/mesas/${store.id}`} title={t('welcome.bottomTabs.bottomNavTables')} />;
}

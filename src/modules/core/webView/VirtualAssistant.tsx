/*
 * Opens the assistant at the address that the suggested item brings along, and tells it the user's
 * id.
 */
import {useTranslation} from 'react-i18next';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {OnlineWebView} from './OnlineWebView';

export function VirtualAssistant({route}: ScreenProps<'VirtualAssistant'>) {
  const {t} = useTranslation();
  const {user} = useSession();
  const url = route.params?.suggestedItem?.url;

  // Draws nothing when the screen was opened without an item. The id is encoded, so a `&` in it
  // can't end the parameter early.
  if (!url) return null;
  return <OnlineWebView uri={`${url}/?user_id=${encodeURIComponent(user.id)}`} title={t('virtualAssistant.title')} />;
}

import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {OnlineWebView} from './OnlineWebView';

export function VirtualAssistant({route}: ScreenProps<'VirtualAssistant'>) {
  const {user} = useSession();
  const url = route.params?.suggestedItem?.url;

  return url ? <OnlineWebView uri={`${url}/?user_id=${encodeURIComponent(user.id)}`} /> : null;
}

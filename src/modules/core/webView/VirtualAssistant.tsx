import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {WebView} from '@/platform/webView';

export function VirtualAssistant({route}: ScreenProps<'VirtualAssistant'>) {
  const {user} = useSession();
  const url = route.params?.suggestedItem?.url;

  return url ? <WebView uri={`${url}/?user_id=${encodeURIComponent(user.id)}`} /> : null;
}

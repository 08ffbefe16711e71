import type {StackScreenProps} from '@react-navigation/stack';
import type {RootParamList} from '@/modules/core/navigation/RootParamList';
import {useSession} from '@/modules/core/session/SessionContext';
import {WebView} from '@/platform/webView';

export function VirtualAssistant({route}: StackScreenProps<RootParamList, 'VirtualAssistant'>) {
  const {user} = useSession();
  const url = route.params?.suggestedItem?.url;

  return url ? <WebView uri={`${url}/?user_id=${encodeURIComponent(user.id)}`} /> : null;
}

import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useLeaveInbox} from './useLeaveInbox';

export function InboxHeader() {
  const {screenTitle} = useLanguageContext().inBox;
  const leave = useLeaveInbox();

  return <GlobalHeader isSimpleHeader title={screenTitle} onGoBack={leave} />;
}

import {useIsFocused} from '@react-navigation/native';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {ContentHolder} from '../../components/page/ContentHolder';
import {PageCover} from '../../components/page/WebPage';
import {useGetPOSUrl} from '../../hooks';
import {useLoadWhen} from '../../hooks/useLoadWhen';
import {CommonView} from '../../services/CommonView';
import {POSWebview} from './POSWebview';

/** Where the store orders its card terminal. */
export function POSWebViewLoad() {
  const {query, viewState} = useGetPOSUrl({onMount: false});
  // The sign-in in the address is good for a short time only.
  useLoadWhen(useIsFocused(), query);

  return (
    <ContentHolder>
      <CommonView
        state={viewState}
        onLoading={() => <PageCover />}
        onError={() => <GenericError onPress={() => query()} />}
        onData={(posURL) => posURL && <POSWebview posURL={posURL} />}
      />
    </ContentHolder>
  );
}

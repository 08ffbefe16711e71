import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {GenericError} from '@/modules/core/design/GenericError';
import {ContentHolder} from '../../components/page/ContentHolder';
import {PageCover} from '../../components/page/WebPage';
import {useGetPOSUrl} from '../../hooks';
import {CommonView} from '../../services/CommonView';
import {POSWebview} from './POSWebview';

/** Where the store orders its card terminal. */
export function POSWebViewLoad() {
  const isFocused = useIsFocused();
  const {query, viewState} = useGetPOSUrl({onMount: false});
  const load = useEffectEvent(() => void query());

  // The sign-in in the address is good for a short time only.
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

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

import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {useHandleWithNet} from '@/modules/core/connectivity/useHandleWithNet';
import {Divider} from '@/modules/core/design/Divider';
import {IconButton} from '@/modules/core/design/IconButton';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {useToast} from '@/modules/core/toast/useToast';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {useUserStatus} from '@/modules/Profile/hooks/useUserStatus';
import {useGetStores} from '@/modules/Stores/hooks/useGetStores';
import {FIRST_STORE, useSelectStore} from '@/modules/Stores/hooks/useSelectStore';
import {StoreList} from './StoreList';
import {useStoreAnalytics} from './useStoreAnalytics';

/** Leads to another of the user's stores, to the data of this one, or to a new one. */
export function StoreSelect({navigation}: ScreenProps<'StoreSelectModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.editStore'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const {store: current} = useSession();
  const {stores, isUpToDate} = useGetStores({isFresh: true});
  const {setDefaultStore} = useSelectStore();
  const {handleWithoutSuspended} = useUserStatus();
  const handleWithNet = useHandleWithNet();
  const {onePress} = useOnePress();
  const {hideToast} = useToast();
  const {trackStoreSelection, trackTotalStores} = useStoreAnalytics();

  const countStores = useEffectEvent(() => trackTotalStores(stores.length));
  useEffect(() => {
    if (stores.length > 0) countStores();
  }, [stores]);

  // It was deleted on another phone, or the user no longer works there.
  const isGone = isUpToDate && !stores.some(({id}) => id === current.id);
  const leave = useEffectEvent(() => void setDefaultStore({storeId: FIRST_STORE}));
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);

  const selectStore = handleWithNet(({id, storeTypeId}: Store) =>
    onePress(() => {
      // It may name a sale of this store.
      hideToast();
      trackStoreSelection(String(storeTypeId));
      return setDefaultStore({storeId: id});
    }),
  );
  const editStore = handleWithNet(({id}: Store) =>
    handleWithoutSuspended(() => navigation.replace('EditStore', {storeId: id})),
  );
  const addStore = handleWithNet(() => handleWithoutSuspended(() => navigation.replace('NewStore')));

  return (
    <ModalBottomSheet
      title={t('accounts')}
      modalContentStyle={style.list}
      modalScrollContentStyle={style.listContent}
      footer={
        <>
          <Divider />
          <View style={style.footer}>
            <IconButton
              icon={(color) => <AppIcon name="addition" size={resPx(20)} color={color} />}
              title={t('addStore')}
              onPress={addStore}
            />
          </View>
        </>
      }
      onClose={navigation.goBack}
    >
      <StoreList stores={stores} onStoreSelect={selectStore} onStoreEdit={editStore} />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    list: {paddingHorizontal: 0},
    listContent: {paddingBottom: 0},
    footer: {padding: spacing.m, paddingBottom: spacing.m + insets.bottom},
  });

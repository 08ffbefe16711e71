import {PrimaryButton, useTheme} from 'native-ui-kit';
import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {useTranslation} from 'react-i18next';
import {ScrollView, useWindowDimensions, View} from 'react-native';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {PageWithActions} from '@/modules/DigitalMenu/components/PageWithActions';
import {useStoreInfo} from '@/modules/DigitalMenu/hooks/useStoreInfo';
import {getStoreMenuUrl} from '@/modules/DigitalMenu/utils/menuAddress';
import {QRCode} from './QRCode';
import {useQRHandlers} from './useQRHandlers';

/** The store's menu as a code to print or to show. */
export function MenuQR({route}: ScreenProps<'MenuQR'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu'});
  const {spacing} = useTheme().theme;
  const {width} = useWindowDimensions();
  const {urlName} = useStoreInfo();
  const {viewShotRef, isLoading, actions} = useQRHandlers();
  const state = isLoading ? 'LOADING' : 'DEFAULT';

  return (
    <PageWithActions
      renderActions={
        <>
          <PrimaryButton text={t('download')} icon="DownloadIcon" state={state} onPress={actions.download} />
          <PrimaryButton
            text={t('share')}
            colorScheme="SECONDARY"
            icon="LinkIcon"
            state={state}
            onPress={actions.share}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={{flexGrow: 1, alignItems: 'center', padding: spacing.m}}>
        <View ref={viewShotRef} collapsable={false}>
          <QRCode
            value={urlName ? getStoreMenuUrl(urlName) : route.params.storeUrl}
            size={Math.min(width, MAX_COLUMN_WIDTH) - 2 * spacing.m}
          />
        </View>
      </ScrollView>
    </PageWithActions>
  );
}

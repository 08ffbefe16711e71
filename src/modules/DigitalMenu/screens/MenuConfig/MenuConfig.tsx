import {useFocusEffect} from '@react-navigation/native';
import {useTheme, type IconName} from 'native-ui-kit';
import {useCallback} from 'react';
import {useTranslation} from 'react-i18next';
import {RefreshControl, ScrollView} from 'react-native';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useStoreInfo} from '@/modules/DigitalMenu/hooks/useStoreInfo';
import {getStoreMenuUrl} from '@/modules/DigitalMenu/utils/menuAddress';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';
import {Card} from './Card';
import {SkeletonConfig} from './SkeletonConfig';

/** Leads to all that the store's customers see of it on the web. */
export function MenuConfig({navigation}: ScreenProps<'MenuConfig'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu.sections'});
  const {colors, spacing} = useTheme().theme;
  const {storeId, urlName, isFetching, refetch} = useStoreInfo();
  const menuParams = {storeId, storeUrlName: urlName, storeUrl: getStoreMenuUrl(urlName)};

  useFocusEffect(
    useCallback(() => {
      // What opening the page has just asked for isn't asked again.
      void refetch({cancelRefetch: false});
    }, [refetch]),
  );

  const sections: {icon: IconName; title: string; event: string; open: () => void}[] = [
    {
      icon: 'ClockIcon',
      title: t('schedules'),
      event: 'digital_menu_schedule_opened',
      open: () => navigation.navigate('MenuSchedules'),
    },
    {
      icon: 'LinkIcon',
      title: t('menuUrl'),
      event: 'digital_menu_url_opened',
      open: () => navigation.navigate('MenuLink', menuParams),
    },
    {
      icon: 'QRCodeIcon',
      title: t('shareQR'),
      event: 'digital_menu_qr_opened',
      // A code without the store's part would lead to no menu.
      open: () => navigation.navigate(urlName ? 'MenuQR' : 'MenuLink', menuParams),
    },
  ];

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{backgroundColor: colors.neutrals.gray_100}}
      contentContainerStyle={{gap: spacing.m, padding: spacing.m}}
      refreshControl={<RefreshControl refreshing={isFetching} onRefresh={refetch} />}
    >
      {isFetching ? (
        <SkeletonConfig />
      ) : (
        sections.map(({icon, title, event, open}) => (
          <Card
            key={event}
            icon={icon}
            title={title}
            onPress={() => {
              sendMenuEvent(event);
              open();
            }}
          />
        ))
      )}
    </ScrollView>
  );
}

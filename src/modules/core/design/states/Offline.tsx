import {useTranslation} from 'react-i18next';
import type {StyleProp, ViewStyle} from 'react-native';
import {EmptyState} from './EmptyState';

interface OfflineProps {
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function Offline({onPress, containerStyle}: OfflineProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.withoutInter'});

  return (
    <EmptyState
      imageSource="core.wifiOff"
      title={t('title')}
      subtitle={t('subtitle')}
      cta={onPress && {title: t('ctaLabel'), onPress}}
      containerStyle={containerStyle}
    />
  );
}

/*
 * Draws one banner as a button that consists of its picture alone. It keeps no state: presses and
 * picture errors go straight to the owner, which decides what follows.
 */
import {Image, Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import type {CarouselBanner} from './useBannerCarouselProps';

interface BannerItemProps {
  banner: CarouselBanner;
  /**
   * Prefix for both ids: 'banner-carousel' gives 'banner-carousel-item' and
   * 'banner-carousel-image'.
   */
  testID?: string;
  /**
   * Has to bring the size, because the picture fills 100% of the button in both directions.
   */
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  onImageError?: () => void;
}

export function BannerItem({banner, testID, containerStyle, disabled = false, onPress, onImageError}: BannerItemProps) {
  const {imageUrl, title, description} = banner;

  return (
    <Pressable
      role="button"
      // All that a banner says is in its picture.
      aria-label={[title, description].filter(Boolean).join('. ')}
      disabled={disabled}
      style={containerStyle}
      onPress={onPress}
      testID={`${testID}-item`}
    >
      <Image
        source={{uri: imageUrl}}
        alt=""
        resizeMode="contain"
        style={styles.picture}
        onError={onImageError}
        testID={`${testID}-image`}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: {width: '100%', height: '100%', borderRadius: TallimoTheme.BORDER_RADIUS.m},
});

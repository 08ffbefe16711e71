/*
 * Lays the banners out in a horizontal strip that snaps from one to the next. Scrolling keeps the
 * current position in state, and a press logs that position before the banner is opened. A picture
 * that fails to load puts its address on a list, and the next render filters out the banners with
 * that address.
 */
import {resPx} from 'native-ui-kit';
import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {useState} from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {BannerItem} from './BannerItem';
import type {CarouselBanner} from './useBannerCarouselProps';
import {eventCarrousel, useHandlePressBanner} from './useHandlePressBanner';

interface BannerCarouselProps {
  testID?: string;
  banners?: CarouselBanner[];
  /**
   * Dims the strip and blocks presses; scrolling still works.
   */
  disabled?: boolean;
}

const {WIDTH} = TallimoTheme;

/** Banners side by side. One whose picture can't be had is left out. */
export function BannerCarousel({testID = 'banner-carousel', banners = [], disabled = false}: BannerCarouselProps) {
  const window = useWindowDimensions();
  const {resolveOnPressBannerItem} = useHandlePressBanner();
  // Holds addresses, not ids, so banners that share a picture disappear together.
  const [failedPictures, setFailedPictures] = useState<unknown[]>([]);
  const [position, setPosition] = useState(0);

  // Positions and keys count within this list, not within the banners passed in.
  const shownBanners = banners.filter(({imageUrl}) => !failedPictures.includes(imageUrl));
  if (shownBanners.length === 0) return null;

  // A single banner needs no gap, as nothing follows it.
  const gap = shownBanners.length > 1 ? WIDTH.xs : 0;
  // The column less the padding that the content has on both sides, so one banner fills the
  // visible strip.
  const width = Math.min(window.width, MAX_COLUMN_WIDTH) - 2 * WIDTH.l;
  // Height follows width at 656 to 218: a width of 328 gives 109.
  const size = {width, height: (width * 218) / 656, marginRight: gap};

  const followScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPosition(Math.round(nativeEvent.contentOffset.x / width));

  const openBanner = (banner: CarouselBanner) => {
    // Logged first, while this screen is still the current one.
    eventCarrousel(banner, position);
    resolveOnPressBannerItem(banner);
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + gap}
      snapToAlignment="center"
      decelerationRate="normal"
      scrollEventThrottle={16}
      onScroll={followScroll}
      style={[styles.strip, disabled && styles.disabled]}
      contentContainerStyle={styles.content}
      testID={testID}
    >
      {shownBanners.map((banner, index) => (
        <BannerItem
          key={`${banner.id}-${index}`}
          banner={banner}
          testID={testID}
          containerStyle={[styles.item, size]}
          disabled={disabled}
          onPress={() => openBanner(banner)}
          onImageError={() => setFailedPictures((failed) => [...failed, banner.imageUrl])}
        />
      ))}
    </ScrollView>
  );
}

// Browsers know no `snapToInterval`.
const inBrowser = (style: object): ViewStyle => (Platform.OS === 'web' ? style : {});

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    // Without its own padding a browser leaves a banner that gets the focus out of view when its edge shows already.
    ...inBrowser({scrollSnapType: 'x mandatory', scrollPaddingInline: WIDTH.l}),
  },
  disabled: {opacity: 0.3, backgroundColor: '#fff'},
  // The ring of the focus needs room above and below.
  content: {paddingHorizontal: WIDTH.l, paddingVertical: resPx(4)},
  item: inBrowser({scrollSnapAlign: 'center'}),
});

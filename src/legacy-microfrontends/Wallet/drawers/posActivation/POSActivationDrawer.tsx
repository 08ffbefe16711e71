import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {useRef, useState} from 'react';
import {ScrollView, useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';
import {Button} from '../../components/buttons/Button';
import {Drawer} from '../../components/overlays/Drawer';
import {DrawerFooter} from '../../components/overlays/DrawerParts';
import type {DrawerProps} from '../FeatureDrawer';
import {POSActivationDrawerSlide} from './POSActivationDrawerSlide';
import {getPOSActrivationDrawerSlides} from './slides';

interface POSActivationDrawerProps extends DrawerProps {
  onActivatePress: () => void;
}

/** Presents the card terminal, slide by slide, and ends on the way to get one. */
export function POSActivationDrawer({open, onClose, onActivatePress}: POSActivationDrawerProps) {
  return (
    <Drawer isVisible={open} onDismiss={onClose}>
      <Slides onActivatePress={onActivatePress} />
    </Drawer>
  );
}

/** Drawn anew with each opening, which so starts on the first slide. */
function Slides({onActivatePress}: Pick<POSActivationDrawerProps, 'onActivatePress'>) {
  const window = useWindowDimensions();
  const carousel = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const slides = getPOSActrivationDrawerSlides();
  const width = Math.min(window.width, MAX_COLUMN_WIDTH);
  const isLast = index === slides.length - 1;

  const followScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIndex(Math.round(nativeEvent.contentOffset.x / width));

  const goOn = () => {
    if (isLast) onActivatePress();
    else carousel.current?.scrollTo({x: (index + 1) * width});
  };

  return (
    <>
      <ScrollView
        ref={carousel}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        style={{flexGrow: 0, width, height: window.height / 1.5}}
        testID="wallet-pos-slides"
      >
        {slides.map((slide, position) => (
          <ScrollView key={slide.title} style={{width}} aria-hidden={position !== index}>
            <POSActivationDrawerSlide {...slide} />
          </ScrollView>
        ))}
      </ScrollView>
      <DrawerFooter>
        <Button full onPress={goOn}>
          {isLast ? 'Quiero mi datáfono' : 'Continuar'}
        </Button>
      </DrawerFooter>
    </>
  );
}

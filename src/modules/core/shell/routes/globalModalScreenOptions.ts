import type {StackCardInterpolationProps, StackNavigationOptions} from '@react-navigation/stack';
import {isMotionReduced} from 'native-ui-kit/overlays/reducedMotion';
import {FULL_PAGE} from '@/modules/core/navigation/createPageStack';

/** The sheet slides up, passes its place by a little and settles; the page below darkens. */
function slideUp({current: {progress}, layouts: {screen}}: StackCardInterpolationProps) {
  const outputRange = isMotionReduced() ? [0, 0, 0] : [screen.height, -20, 0];
  return {
    cardStyle: {
      opacity: progress,
      transform: [{translateY: progress.interpolate({inputRange: [0, 0.8, 1], outputRange})}],
    },
    overlayStyle: {
      backgroundColor: '#000000',
      opacity: progress.interpolate({inputRange: [0, 1], outputRange: [0, 0.3]}),
    },
  };
}

/** How sheets, drawers and questions open over the current page. */
export const globalModalScreenOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  headerShown: false,
  // In browsers nothing moves unless it is asked for.
  animation: 'default',
  cardStyle: {...FULL_PAGE, backgroundColor: 'transparent', overflow: 'visible'},
  cardStyleInterpolator: slideUp,
  gestureEnabled: true,
  gestureDirection: 'vertical',
  gestureResponseDistance: 100,
  cardOverlayEnabled: true,
};

import Svg, {Rect} from 'react-native-svg';

/** The two cards of the page while they load; the kit's `Pulse` around them makes them breathe. */
export const MaskedLoaderMovementsDetails = () => (
  <Svg width="100%" height="100%" fill="#E9EBED">
    <Rect width="99.4%" height="48%" rx={8} ry={8} />
    <Rect y="50%" width="99.4%" height="48%" rx={8} ry={8} />
  </Svg>
);

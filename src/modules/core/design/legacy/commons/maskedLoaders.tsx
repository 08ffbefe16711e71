import Svg, {Rect} from 'react-native-svg';

type Length = number | `${number}%`;
type Bar = [x: Length, y: Length, width: Length, height: Length, radius: number];

const drawBars = (height: Length, bars: Bar[]) =>
  function MaskedLoader() {
    return (
      <Svg width="100%" height={height} fill="#E9EBED">
        {bars.map(([x, y, width, barHeight, radius]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={width} height={barHeight} rx={radius} ry={radius} />
        ))}
      </Svg>
    );
  };

/** What a page looks like while it loads; the kit's `Pulse` around it makes it breathe. */
export const MaskedLoaderMovementsDetails = drawBars('100%', [
  [0, 0, '99.4%', '48%', 8],
  [0, '50%', '99.4%', '48%', 8],
]);

const PRODUCT_COLUMNS: Length[] = [0, '33.8%', '68%'];

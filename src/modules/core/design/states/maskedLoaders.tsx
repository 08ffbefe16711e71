import Svg, {Rect} from 'react-native-svg';

export type Length = number | `${number}%`;
export type Bar = [x: Length, y: Length, width: Length, height: Length, radius: number];

export const drawBars = (height: Length, fill: string, bars: Bar[]) =>
  function MaskedLoader() {
    return (
      <Svg width="100%" height={height} fill={fill}>
        {bars.map(([x, y, width, barHeight, radius]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={width} height={barHeight} rx={radius} ry={radius} />
        ))}
      </Svg>
    );
  };

/** The two cards of the balance's detail while they load; the kit's `Pulse` around them makes them breathe. */
export const MaskedLoaderMovementsDetails = drawBars('100%', '#E9EBED', [
  [0, 0, '99.4%', '48%', 8],
  [0, '50%', '99.4%', '48%', 8],
]);

/*
 * Makes icon components out of text, for places that take a drawing. Each maker returns a
 * component that remembers its text, and both choose the colour in the same order: `fill`, then
 * `color`, then `BLACK`.
 */
import {Canvas, type DrawingProps} from 'native-ui-kit/icons/Canvas';
import {Rect, Text} from 'react-native-svg';

const BLACK = '#1A2732';

/** A key of the calculator. */
export const sign = (text: string) =>
  function Sign({fill, color, size: _size, ...canvasProps}: DrawingProps) {
    // Two or more characters get the smaller font, as the canvas stays 24 wide.
    return (
      <Canvas {...canvasProps} size={[24, 24]} canvas={[24, 24]}>
        <Text
          x={12}
          y={19}
          fontSize={text.length > 1 ? 15 : 20}
          fontWeight="bold"
          textAnchor="middle"
          fill={fill ?? color ?? BLACK}
        >
          {text}
        </Text>
      </Canvas>
    );
  };

/** A name in a frame as wide as it needs. */
export const nameplate = (name: string) =>
  function Nameplate({fill, color, size: _size, ...canvasProps}: DrawingProps) {
    const shownColor = fill ?? color ?? BLACK;
    // Eight units for each character and ten for the sides: four characters give 42, and the frame
    // is 40 wide, so that its stroke is not cut off at the edges.
    const width = 10 + name.length * 8;

    return (
      <Canvas {...canvasProps} size={[width, 24]} canvas={[width, 24]}>
        <Rect x={1} y={3} width={width - 2} height={18} rx={5} fill="none" stroke={shownColor} strokeWidth={2} />
        <Text x={width / 2} y={16.5} fontSize={12} fontWeight="bold" textAnchor="middle" fill={shownColor}>
          {name}
        </Text>
      </Canvas>
    );
  };

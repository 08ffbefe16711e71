import {Path} from 'react-native-svg';
import type {TallimoTheme} from '../theme/theme';
import {useTheme} from '../theme/ThemeProvider';
import {Canvas, type DrawingProps} from './Canvas';

interface IconOptions {
  /** Width and height the drawing has when its caller gives none. */
  size?: [number, number];
  /** The space the path is drawn in, else `size`; null keeps the drawing from growing with its box. */
  canvas?: [number, number] | null;
  /** Width of the lines; 0 fills the shape instead. */
  stroke?: number;
  colour?: string | ((colors: TallimoTheme['colors']) => string);
  /** Some drawings answer to `fill` alone, a few keep their own colour. */
  takesColor?: boolean;
  takesFill?: boolean;
}

/** Makes the component of a drawing that has one path and one colour. */
export function drawIcon(path: string, options: IconOptions = {}) {
  const {size = [24, 24], canvas = size, stroke = 2, colour = '#1A2732', takesColor = true, takesFill = true} = options;

  return function Drawing({fill, color, size: _size, ...canvasProps}: DrawingProps) {
    const {theme} = useTheme();
    const ownColour = typeof colour === 'function' ? colour(theme.colors) : colour;
    const shownColour = (takesFill && fill) || (takesColor && color) || ownColour;

    return (
      <Canvas {...canvasProps} size={size} canvas={canvas}>
        {stroke > 0 ? (
          <Path
            d={path}
            fill="none"
            stroke={shownColour}
            strokeWidth={stroke}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : (
          <Path d={path} fill={shownColour} fillRule="evenodd" />
        )}
      </Canvas>
    );
  };
}

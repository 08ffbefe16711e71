/*
 * Draws the icons that need more than one colour, each as a component that stacks shapes inside
 * Canvas, later shapes over earlier ones. Each takes `size` out of the props it passes on, since
 * Canvas uses that name for a pair of default measures, and takes out `fill` to colour chosen
 * shapes or none. Those that pass `canvas` grow with the width and height they are given; the
 * others do so only if the caller sends a `viewBox`. Icon.tsx spreads every export here into its
 * list of icons, so helpers must stay unexported.
 */
import {useId} from 'react';
import {Circle, ClipPath, G, LinearGradient, Path, Stop} from 'react-native-svg';
import {Canvas, type DrawingProps} from './Canvas';

/**
 * Shared by several drawings, so a change here shows in all of them at once.
 */
const YELLOW = '#FECB18';

// Each drawing names its gradient or clip for itself: a browser would take that of a page hidden below this one, and
// draw nothing.

export function MarketIcon({fill: _fill, size: _size, ...canvasProps}: DrawingProps) {
  // No shape reads the caller's colour, so both paths look the same whatever `fill` is passed.
  return (
    <Canvas {...canvasProps} size={[24, 24]}>
      <Path
        d="M10.5 19H5.5a2 2 0 0 1-2-2V9.5M19.5 9.5v1.8M16.6 8.9a1 1 0 0 0-1.5 0 2.3 2.3 0 0 1-3.1 0 1 1 0 0 0-1.5 0 2.3 2.3 0 0 1-3.1 0 1 1 0 0 0-1.4 0A2.2 2.2 0 0 1 2.4 6l2.5-3.7A1.8 1.8 0 0 1 6.4 1.5h10.2a1.8 1.8 0 0 1 1.5.8L20.6 6a2.2 2.2 0 0 1-4 2.9"
        fill="none"
        stroke="#8F99A3"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M17.5 22.6c-.3 0-.6-.1-.8-.3-2.9-2.4-4.4-3.8-4.4-5.7a2.8 2.8 0 0 1 5.2-1.5 2.8 2.8 0 0 1 5.2 1.5c0 1.9-1.5 3.3-4.4 5.7-.2.2-.5.3-.8.3z"
        fill={YELLOW}
      />
    </Canvas>
  );
}

export function EcommerceBox({fill = '#67737E', size: _size, ...canvasProps}: DrawingProps) {
  // The caller's `fill` reaches the lines of the box only; the small label keeps its own colour.
  return (
    <Canvas {...canvasProps} size={[22, 22]}>
      <Path
        d="M10 20.6a2 2 0 0 0 2 0l7-4a2 2 0 0 0 1-1.7V7.1a2 2 0 0 0-1-1.7l-7-4a2 2 0 0 0-2 0l-7 4a2 2 0 0 0-1 1.7v7.8a2 2 0 0 0 1 1.7zM11 20.9V11M2.3 6.1 11 11l8.7-4.9"
        fill="none"
        stroke={fill}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="m13.4 13.5 3.8-2.1v3.2l-3.8 2.1z" fill="#E5B201" />
    </Canvas>
  );
}

export function ContactsIcon({fill = '#8F99A3', size: _size, ...canvasProps}: DrawingProps) {
  const id = useId();

  // The clip ends at x 20 although the box is 21 wide. Only the two lower figures take `fill`, and
  // the upper one stays yellow.
  return (
    <Canvas {...canvasProps} size={[21, 20]}>
      <ClipPath id={id}>
        <Path d="M0 0h20v20H0z" />
      </ClipPath>
      <G clipPath={`url(#${id})`}>
        <Path
          d="M5 14.6a2.2 2.2 0 1 0 0-4.4 2.2 2.2 0 0 0 0 4.4M.8 19.8a4.2 4.2 0 0 1 8.4 0zM15 14.6a2.2 2.2 0 1 0 0-4.4 2.2 2.2 0 0 0 0 4.4M10.8 19.8a4.2 4.2 0 0 1 8.4 0z"
          fill={fill}
        />
        <Path d="M10 4.6A2.2 2.2 0 1 0 10 .2a2.2 2.2 0 0 0 0 4.4M5.8 9.8a4.2 4.2 0 0 1 8.4 0z" fill={YELLOW} />
      </G>
    </Canvas>
  );
}

/**
 * Drawn as a line, not a filled shape: its lowest point is at 23, and half of the 3.8 stroke
 * brings it to 24.9, about level with the bottom of the dot at 25.
 */
const LETTER = 'M12.6 7.4v11.2a4.4 4.4 0 0 0 4.4 4.4h1.6M8.2 12.2h10.2';
const DOT = 'M23.4 25a2.1 2.1 0 1 0 0-4.2 2.1 2.1 0 0 0 0 4.2';

export function AppIcon({fill = '#fff', size: _size, ...canvasProps}: DrawingProps) {
  const id = useId();

  // The gradient runs from the bottom right corner (32, 32) to the top left (0, 0) in the units of
  // the drawing space, so it grows with the icon. `fill` colours the letter and the dot, not the
  // background.
  return (
    <Canvas {...canvasProps} size={[32, 32]} canvas={[32, 32]}>
      <LinearGradient id={id} x1="32" y1="32" x2="0" y2="0" gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FADC71" />
        <Stop offset="1" stopColor={YELLOW} />
      </LinearGradient>
      <Path d="M16 0c11.8 0 16 4.2 16 16s-4.2 16-16 16S0 27.8 0 16 4.2 0 16 0" fill={`url(#${id})`} />
      <Path d={LETTER} fill="none" stroke={fill} strokeWidth={3.8} strokeLinecap="round" strokeLinejoin="round" />
      <Path d={DOT} fill={fill} />
    </Canvas>
  );
}

export function TallimoPointsIcon({fill: _fill, size: _size, ...canvasProps}: DrawingProps) {
  const id = useId();

  // The first two circles are the same size but 1.332 apart in height, so the darker one shows as
  // a rim below. The third, 1.333 smaller in radius, leaves a pale ring around the face. Their
  // order matters, as each covers the one before.
  return (
    <Canvas {...canvasProps} size={[24, 26]} canvas={[24, 26]}>
      <LinearGradient id={id} x1="3.666" y1="5.697" x2="21.355" y2="12.46" gradientUnits="userSpaceOnUse">
        <Stop stopColor="#FED02F" />
        <Stop offset="1" stopColor="#D5A500" />
      </LinearGradient>
      <Circle cx={12} cy={13.666} r={12} fill="#E5B201" />
      <Circle cx={12} cy={12.334} r={12} fill="#FFEEB3" />
      <Circle cx={12} cy={12.333} r={10.667} fill={`url(#${id})`} />
      <Path
        d="M10.1 6.9v7.3a2.9 2.9 0 0 0 2.9 2.9h1M7.2 10h6.7"
        fill="none"
        stroke="#fff"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M17 18.4a1.35 1.35 0 1 0 0-2.7 1.35 1.35 0 0 0 0 2.7" fill="#fff" />
    </Canvas>
  );
}

export function QuilmorStoryIcon({fill = '#C7CCD1', size: _size, ...canvasProps}: DrawingProps) {
  const id = useId();

  // Some shapes pass the edge, such as the circle that reaches 20.5 + 12.5 = 33, and the clip cuts
  // them off. The ring comes last and outside the clip: radius 15.75 plus half its 0.5 line is
  // exactly 16, the edge of the box. `fill` colours that ring alone.
  return (
    <Canvas {...canvasProps} size={[32, 32]} canvas={[32, 32]}>
      <ClipPath id={id}>
        <Circle cx={16} cy={16} r={15.75} />
      </ClipPath>
      <G clipPath={`url(#${id})`}>
        <Path d="M0 0h32v32H0z" fill="#D7F4E8" />
        <Path
          d="M14.6 8.4c-.6-2.2.3-3.9 1.9-4.7-.2 1.3.1 2 .9 2.6.5-.9 1.2-1.3 2.2-1.4-.9 1.2-1 2.3-.7 3.7z"
          fill="#E5B201"
        />
        <Circle cx={16} cy={20.5} r={12.5} fill={YELLOW} />
        <Path d="M8.4 32a7.6 7.6 0 0 1 15.2 0z" fill="#FFEEB3" />
        <Circle cx={11.4} cy={17.4} r={1.6} fill="#1A2732" />
        <Circle cx={20.6} cy={17.4} r={1.6} fill="#1A2732" />
        <Path d="M12.9 20.2h6.2L16 24z" fill="#DB7500" stroke="#DB7500" strokeWidth={1} strokeLinejoin="round" />
      </G>
      <Circle cx={16} cy={16} r={15.75} fill="none" stroke={fill} strokeWidth={0.5} />
    </Canvas>
  );
}

/** In its four colours unless the caller gives one. */
export function GoogleIcon({fill, color = fill, size: _size, ...canvasProps}: DrawingProps) {
  // `color` wins over `fill`, which is only its default. With `fill` "#000" and no `color`, all
  // four paths turn black; with neither, `color` is undefined and each path falls back to its own.
  return (
    <Canvas {...canvasProps} size={[24, 24]} canvas={[24, 24]}>
      <Path
        d="M21.6 12.23c0-.71-.06-1.39-.18-2.05H12v3.87h5.38a4.6 4.6 0 0 1-2 3.02v2.5h3.24c1.89-1.74 2.98-4.3 2.98-7.34"
        fill={color ?? '#4285F4'}
      />
      <Path
        d="M12 22c2.7 0 4.96-.9 6.62-2.43l-3.24-2.5c-.9.6-2.04.95-3.38.95-2.6 0-4.8-1.76-5.6-4.12H3.07v2.58A10 10 0 0 0 12 22"
        fill={color ?? '#34A853'}
      />
      <Path d="M6.4 13.9a6 6 0 0 1 0-3.8V7.52H3.07a10 10 0 0 0 0 8.96z" fill={color ?? '#FBBC05'} />
      <Path
        d="M12 5.98c1.47 0 2.79.5 3.83 1.5l2.86-2.87A9.6 9.6 0 0 0 12 2a10 10 0 0 0-8.93 5.52L6.4 10.1C7.2 7.74 9.4 5.98 12 5.98"
        fill={color ?? '#EA4335'}
      />
    </Canvas>
  );
}

import {Canvas, type DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentProps, ComponentType} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import type Svg from 'react-native-svg';
import {Path} from 'react-native-svg';
import {keepStyle} from '../../utils/keepStyle';
import {colors} from '../foundations/tokens';

export interface IconProps extends Omit<ComponentProps<typeof Svg>, 'fill' | 'transform'> {
  fill?: string;
  transform?: ViewStyle['transform'];
}

export type IconComponent = ComponentType<IconProps>;

/** Makes a pictogram of filled shapes, which all take the one colour `fill`. */
export function drawIcon(size: number, box: string, ...paths: string[]) {
  return function Pictogram({
    fill = colors.neutrals[900],
    width = size,
    height = size,
    viewBox = box,
    rotation,
    transform,
    style,
    ...svgProps
  }: IconProps) {
    const turn = isTransform(transform) ? transform : [{rotateZ: `${Number(rotation) || 0}deg`}];

    return (
      <Canvas
        {...(svgProps as DrawingProps)}
        size={[size, size]}
        width={width}
        height={height}
        viewBox={String(viewBox)}
        fill="none"
        // Only as a style does a turn look the same in browsers and on phones.
        style={StyleSheet.flatten([keepStyle(style), {transform: turn}])}
      >
        {paths.map((path) => (
          <Path key={path} d={path} fill={fill} fillRule="evenodd" />
        ))}
      </Canvas>
    );
  };
}

/** Phones throw at anything else, and the back end may send it. */
const isTransform = (value: unknown) =>
  Array.isArray(value) && value.every((step) => Object.keys(Object(step)).length === 1);

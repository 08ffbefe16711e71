import type {ComponentType} from 'react';
import type {ViewStyle} from 'react-native';
import Svg, {Path, type SvgProps} from 'react-native-svg';
import {colors} from '../foundations/tokens';

export interface IconProps extends Omit<SvgProps, 'fill' | 'transform'> {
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
    transform = rotation === undefined ? undefined : [{rotateZ: `${rotation}deg`}],
    style,
    ...svgProps
  }: IconProps) {
    return (
      <Svg
        {...svgProps}
        width={width}
        height={height}
        viewBox={viewBox}
        fill="none"
        // Only as a style does a turn look the same in browsers and on phones.
        style={[style, transform && {transform}]}
      >
        {paths.map((path) => (
          <Path key={path} d={path} fill={fill} fillRule="evenodd" />
        ))}
      </Svg>
    );
  };
}

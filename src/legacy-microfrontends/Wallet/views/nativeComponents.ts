import {Animated, FlatList, Image, Text, TouchableOpacity, View} from 'react-native';
import * as svg from 'react-native-svg';
import {FormScrollView} from './FormScrollView';

/** The elements of the platform, by the names that views give them. */
export const nativeComponents = {
  'rn-view': View,
  'rn-text': Text,
  'rn-image': Image,
  'rn-flat-list': FlatList,
  'rn-scroll-view': FormScrollView,
  'rn-touchable-opacity': TouchableOpacity,
  'rn-animated-view': Animated.View,
  'rn-animated-text': Animated.Text,
  'rn-animated-image': Animated.Image,
  'rn-animated-flat-list': Animated.FlatList,
  'rn-animated-scroll-view': Animated.ScrollView,
  'rn-animated-touchable-opacity': Animated.createAnimatedComponent(TouchableOpacity),

  svg: svg.Svg,
  circle: svg.Circle,
  ellipse: svg.Ellipse,
  g: svg.G,
  text: svg.Text,
  tspan: svg.TSpan,
  textPath: svg.TextPath,
  path: svg.Path,
  polygon: svg.Polygon,
  polyline: svg.Polyline,
  line: svg.Line,
  rect: svg.Rect,
  use: svg.Use,
  image: svg.Image,
  symbol: svg.Symbol,
  defs: svg.Defs,
  linearGradient: svg.LinearGradient,
  radialGradient: svg.RadialGradient,
  stop: svg.Stop,
  clipPath: svg.ClipPath,
  pattern: svg.Pattern,
  mask: svg.Mask,
  marker: svg.Marker,
  foreignObject: svg.ForeignObject,
};

import {Image, type ImageSourcePropType} from 'react-native';

const NO_COUNTRY: ImageSourcePropType = require('../icons/images/info.png');

/** A country's flag in a round frame, or an info mark while no country is known. */
export function Flag({flag = NO_COUNTRY, size}: {flag?: ImageSourcePropType; size: number}) {
  return <Image source={flag} resizeMode="cover" alt="" style={{width: size, height: size, borderRadius: size / 2}} />;
}

import {useState} from 'react';
import {Image, type ImageProps, type ImageSourcePropType} from 'react-native';
import {imageMap, type ImageKey} from './imageMap';
import {useImageResolver} from './useImageResolver';

export type {ImageKey} from './imageMap';

interface AppImageProps extends Omit<ImageProps, 'source'> {
  /** One of the app's own pictures, a web address or any other picture. */
  source?: ImageKey | `http${string}` | ImageSourcePropType;
  /** Shown when there is no such picture or it doesn't load. */
  fallbackSource?: ImageSourcePropType;
}

export function AppImage(props: AppImageProps) {
  const {source} = props;
  if (source === undefined || source === null) return null;

  // Each picture starts anew, so one that failed isn't tried again until the source really changes.
  return <Picture key={typeof source === 'object' ? JSON.stringify(source) : source} {...props} source={source} />;
}

function Picture({
  source,
  fallbackSource = imageMap.core.fallback,
  resizeMode = 'cover',
  width,
  height,
  style,
  ...imageProps
}: AppImageProps & {source: NonNullable<AppImageProps['source']>}) {
  const [hasFailed, setHasFailed] = useState(false);
  const {exists, get} = useImageResolver();

  const findPicture = () => {
    if (typeof source !== 'string') return source;
    if (source.startsWith('http')) return {uri: source};
    return exists(source) ? get(source) : fallbackSource;
  };

  return (
    <Image
      source={hasFailed ? fallbackSource : findPicture()}
      resizeMode={resizeMode}
      style={[{width: width ?? '100%', height: height ?? '100%'}, style]}
      onError={() => setHasFailed(true)}
      {...imageProps}
    />
  );
}
